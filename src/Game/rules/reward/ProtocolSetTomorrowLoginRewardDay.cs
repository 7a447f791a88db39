/*
 * Stores the day for which tomorrow's login reward is shown, replacing the earlier value; it
 * grants no reward.
 */
namespace Fernhoof;

public class ProtocolSetTomorrowLoginRewardDay : GameProtocol<C2S_SetTomorrowLoginRewardDay, S2C_SetTomorrowLoginRewardDay>
{
    protected override S2C_SetTomorrowLoginRewardDay answer(C2S_SetTomorrowLoginRewardDay request)
    {
        getDB<DailyRewardDB>(eDB.DailyReward).showTomorrowLoginRewardDay = request.day;
        return new S2C_SetTomorrowLoginRewardDay();
    }
}
