/*
 * Has CoolTimeDB book a use of the free time reduction and reads the count only afterwards, so the
 * reply already takes that use into account.
 */
namespace Fernhoof.Base;

public class ProtocolUseDailyFreeReduceTimeCount
    : GameProtocol<C2S_UseDailyFreeReduceTimeCount, S2C_UseDailyFreeReduceTimeCount>
{
    protected override S2C_UseDailyFreeReduceTimeCount answer(C2S_UseDailyFreeReduceTimeCount request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        coolTimeDB.useDailyFreeReduceTimeCount();
        return new S2C_UseDailyFreeReduceTimeCount { lastCount = coolTimeDB.dailyFreeReduceTimeCount };
    }
}
