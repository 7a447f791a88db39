/*
 * Reads the two call counters from PlayWithDB and hands them out unchanged. They start again at
 * zero when PlayWithDB.checkLogin is told of a next-day login.
 */
namespace Fernhoof.Care;

public class C2S_GetCall : C2S
{
    public C2S_GetCall() => m_pid = (int)eProtocol.GetCall;
}

public class S2C_GetCall : S2C
{
    public int dailyCallCount;
    public int onceMoreAdCallCount;
}

public class ProtocolGetCall : GameProtocol<C2S_GetCall, S2C_GetCall>
{
    protected override S2C_GetCall answer(C2S_GetCall request)
    {
        var calls = getDB<PlayWithDB>(eDB.PlayWith);
        return new S2C_GetCall { dailyCallCount = calls.dailyCallCount, onceMoreAdCallCount = calls.onceMoreAdCallCount };
    }
}
