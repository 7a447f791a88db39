/*
 * Debug request that starts the crown ladder again and answers with its new state.
 */
namespace Fernhoof.Rewards;

public class C2S_DebugResetCrown : C2S
{
    public C2S_DebugResetCrown() => m_pid = (int)eProtocol.DebugResetCrown;
}

public class S2C_DebugResetCrown : S2C
{
    public LocalCrownRewards crownRewards = null!;
}

public class ProtocolDebugResetCrown : GameProtocol<C2S_DebugResetCrown, S2C_DebugResetCrown>
{
    protected override S2C_DebugResetCrown answer(C2S_DebugResetCrown request)
    {
        var rewards = getDB<CrownRewardDB>(eDB.CrownReward).rewards;
        // Besides forgetting received rewards, this sets the crowns to 0 and draws new bundles;
        // the reset timer is not touched here.
        rewards.create();
        return new S2C_DebugResetCrown { crownRewards = rewards };
    }
}
