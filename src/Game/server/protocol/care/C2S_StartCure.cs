/*
 * Request without parameters to start a cure; the reply gives its cool time as a long.
 */
namespace Fernhoof;

public class C2S_StartCure : C2S
{
    public C2S_StartCure() => m_pid = (int)eProtocol.StartCure;
}

public class S2C_StartCure : S2C
{
    public long coolTime;
}
