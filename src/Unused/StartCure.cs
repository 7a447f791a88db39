/*
 * Accepts the request without reading or changing a database; coolTime in the answer stays 0.
 */
namespace Fernhoof.Unused;

public class C2S_StartCure : C2S
{
    public C2S_StartCure() => m_pid = (int)eProtocol.StartCure;
}

public class S2C_StartCure : S2C
{
    public long coolTime;
}

public class ProtocolStartCure : GameProtocol<C2S_StartCure, S2C_StartCure>
{
    protected override S2C_StartCure answer(C2S_StartCure request) => new();
}
