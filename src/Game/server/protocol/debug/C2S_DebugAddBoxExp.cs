/*
 * Debug request that sends a box experience amount; the reply has a boxExp field too.
 */
namespace Fernhoof;

public class C2S_DebugAddBoxExp : C2S
{
    public int boxExp;

    public C2S_DebugAddBoxExp() => m_pid = (int)eProtocol.DebugAddBoxExp;
}

public class S2C_DebugAddBoxExp : S2C
{
    public int boxExp;
}
