/*
 * Lets the client ask for a renewed daily track once the cooldown is over; the work itself is done
 * by DailyRewardDB.checkRewards.
 */
namespace Fernhoof.Rewards;

public class C2S_ResetDailyReward : C2S
{
    public C2S_ResetDailyReward() => m_pid = (int)eProtocol.ResetDailyReward;
}

public class S2C_ResetDailyReward : S2C
{
    public LocalDailyRewards dailyRewards = null!;
    public long coolTime;
}

public class ProtocolResetDailyReward : GameProtocol<C2S_ResetDailyReward, S2C_ResetDailyReward>
{
    protected override S2C_ResetDailyReward answer(C2S_ResetDailyReward request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        if (TimeHelper.isCoolTime(coolTimeDB.getDailyRewardTick()))
            return refuse(eProtocolError.IsCoolTime);

        var rewardDB = getDB<DailyRewardDB>(eDB.DailyReward);
        rewardDB.checkRewards(coolTimeDB);
        // The tick is read again after checkRewards, which was handed the cooldown store, so the
        // reply holds its present value.
        return new S2C_ResetDailyReward { dailyRewards = rewardDB.rewards, coolTime = coolTimeDB.getDailyRewardTick() };
    }
}
