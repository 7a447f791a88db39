/*
 * Answers with the crown ladder and the time of its next reset. Asking may itself change the
 * state, since a ladder that is due is renewed first.
 */
namespace Fernhoof.Rewards;

public class C2S_GetCrownRewardStatus : C2S
{
    public C2S_GetCrownRewardStatus() => m_pid = (int)eProtocol.GetCrownRewardStatus;
}

public class S2C_GetCrownRewardStatus : S2C
{
    public LocalCrownRewards crownRewards = null!;
    public long crownRewardCoolTime;
}

public class ProtocolGetCrownRewardStatus : GameProtocol<C2S_GetCrownRewardStatus, S2C_GetCrownRewardStatus>
{
    protected override S2C_GetCrownRewardStatus answer(C2S_GetCrownRewardStatus request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        var rewardDB = getDB<CrownRewardDB>(eDB.CrownReward);
        // Must come before the answer is built: it may set a new timer, and the tick read below
        // would otherwise be the old one.
        rewardDB.checkRewards(coolTimeDB);
        return new S2C_GetCrownRewardStatus
        {
            crownRewards = rewardDB.rewards,
            crownRewardCoolTime = coolTimeDB.getCrownRewardTick(),
        };
    }
}
