/*
 * Stores the day sent by the client in DailyRewardDB as showTomorrowLoginRewardDay, and answers
 * with an empty reply that only confirms the request was handled.
 */
namespace Fernhoof.Rewards;

public class C2S_SetTomorrowLoginRewardDay : C2S
{
    public int day;

    public C2S_SetTomorrowLoginRewardDay() => m_pid = (int)eProtocol.SetTomorrowLoginRewardDay;
}

public class S2C_SetTomorrowLoginRewardDay : S2C;

public class ProtocolSetTomorrowLoginRewardDay : GameProtocol<C2S_SetTomorrowLoginRewardDay, S2C_SetTomorrowLoginRewardDay>
{
    protected override S2C_SetTomorrowLoginRewardDay answer(C2S_SetTomorrowLoginRewardDay request)
    {
        getDB<DailyRewardDB>(eDB.DailyReward).showTomorrowLoginRewardDay = request.day;
        return new S2C_SetTomorrowLoginRewardDay();
    }
}
