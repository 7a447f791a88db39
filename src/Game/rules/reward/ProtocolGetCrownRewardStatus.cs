/*
 * Reports the crown rewards and their timer.
 */
namespace Fernhoof;

public class ProtocolGetCrownRewardStatus : GameProtocol<C2S_GetCrownRewardStatus, S2C_GetCrownRewardStatus>
{
    protected override S2C_GetCrownRewardStatus answer(C2S_GetCrownRewardStatus request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        var rewardDB = getDB<CrownRewardDB>(eDB.CrownReward);
        // Runs before the answer is built, so that rewards and timer are both read after the
        // check.
        rewardDB.checkRewards(coolTimeDB);
        return new S2C_GetCrownRewardStatus
        {
            crownRewards = rewardDB.rewards,
            crownRewardCoolTime = coolTimeDB.getCrownRewardTick(),
        };
    }
}
