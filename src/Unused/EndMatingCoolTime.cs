/*
 * Acknowledges the request with an empty answer. The handler reads and changes no database, and
 * item is null in what it sends.
 */
namespace Fernhoof.Unused;

public class C2S_EndMatingCoolTime : C2S
{
    public C2S_EndMatingCoolTime() => m_pid = (int)eProtocol.EndMatingCoolTime;
}

public class S2C_EndMatingCoolTime : S2C
{
    public LocalBaseItem item = null!;
}

/// <summary>Matings end like every other timer of a horse.</summary>
public class ProtocolEndMatingCoolTime : GameProtocol<C2S_EndMatingCoolTime, S2C_EndMatingCoolTime>
{
    protected override S2C_EndMatingCoolTime answer(C2S_EndMatingCoolTime request) => new();
}
