/*
 * Reads the same two call counts that S2C_Call returns, through a request without parameters.
 */
namespace Fernhoof;

public class C2S_GetCall : C2S
{
    public C2S_GetCall() => m_pid = (int)eProtocol.GetCall;
}

public class S2C_GetCall : S2C
{
    public int dailyCallCount;
    public int onceMoreAdCallCount;
}
