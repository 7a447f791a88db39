/*
 * Replies with the daily count of free time reductions; the reset check must run before the count
 * is read, or an outdated count could go out.
 */
namespace Fernhoof.Base;

public class ProtocolGetDailyFreeReduceTimeCount
    : GameProtocol<C2S_GetDailyFreeReduceTimeCount, S2C_GetDailyFreeReduceTimeCount>
{
    protected override S2C_GetDailyFreeReduceTimeCount answer(C2S_GetDailyFreeReduceTimeCount request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        coolTimeDB.checkDailyFreeReduceTimeCountReset();
        return new S2C_GetDailyFreeReduceTimeCount { lastCount = coolTimeDB.dailyFreeReduceTimeCount };
    }
}
