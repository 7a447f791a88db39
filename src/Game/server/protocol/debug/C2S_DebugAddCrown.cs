/*
 * Debug request to add crowns; the handler must set the crown rewards in the reply.
 */
namespace Fernhoof;

public class C2S_DebugAddCrown : C2S
{
    public int addCrown;

    public C2S_DebugAddCrown() => m_pid = (int)eProtocol.DebugAddCrown;
}

public class S2C_DebugAddCrown : S2C
{
    public LocalCrownRewards crownRewards = null!;
}
