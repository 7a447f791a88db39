/*
 * Debug request that gives the player crowns and answers with the whole crown ladder.
 */
namespace Fernhoof.Rewards;

public class C2S_DebugAddCrown : C2S
{
    public int addCrown;

    public C2S_DebugAddCrown() => m_pid = (int)eProtocol.DebugAddCrown;
}

public class S2C_DebugAddCrown : S2C
{
    public LocalCrownRewards crownRewards = null!;
}

public class ProtocolDebugAddCrown : GameProtocol<C2S_DebugAddCrown, S2C_DebugAddCrown>
{
    protected override S2C_DebugAddCrown answer(C2S_DebugAddCrown request)
    {
        var rewards = getDB<CrownRewardDB>(eDB.CrownReward).rewards;
        // addCrown stops at the need of the last reward, so the answer may show fewer crowns than
        // were asked for.
        rewards.addCrown(request.addCrown);
        return new S2C_DebugAddCrown { crownRewards = rewards };
    }
}
