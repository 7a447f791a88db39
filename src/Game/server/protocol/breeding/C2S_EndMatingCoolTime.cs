/*
 * Request to end a mating cool time, with no fields of its own; the handler must set the reply's
 * item.
 */
namespace Fernhoof;

public class C2S_EndMatingCoolTime : C2S
{
    public C2S_EndMatingCoolTime() => m_pid = (int)eProtocol.EndMatingCoolTime;
}

public class S2C_EndMatingCoolTime : S2C
{
    public LocalBaseItem item = null!;
}
