/*
 * Request and reply for using a free time reduction and learning the count afterwards.
 */
namespace Fernhoof.Base;

public class C2S_UseDailyFreeReduceTimeCount : C2S
{
    public C2S_UseDailyFreeReduceTimeCount() => m_pid = (int)eProtocol.UseDailyFreeReduceTimeCount;
}

public class S2C_UseDailyFreeReduceTimeCount : S2C
{
    public int lastCount;
}
