/*
 * Request and reply for reading the daily count of free time reductions.
 */
namespace Fernhoof.Base;

public class C2S_GetDailyFreeReduceTimeCount : C2S
{
    public C2S_GetDailyFreeReduceTimeCount() => m_pid = (int)eProtocol.GetDailyFreeReduceTimeCount;
}

public class S2C_GetDailyFreeReduceTimeCount : S2C
{
    public int lastCount;
}
