/*
 * Debug request without parameters to reset the crowns; the reply's crownRewards must be set by
 * the handler.
 */
namespace Fernhoof;

public class C2S_DebugResetCrown : C2S
{
    public C2S_DebugResetCrown() => m_pid = (int)eProtocol.DebugResetCrown;
}

public class S2C_DebugResetCrown : S2C
{
    public LocalCrownRewards crownRewards = null!;
}
