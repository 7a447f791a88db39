/*
 * Ties the cool-down before the next spin race to its item and tells the farm's horse status
 * whenever that wait starts, ends or is skipped.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The wait before the next race to bet on.</summary>
public class TimedSpin : TimedThing
{
    protected override bool isFor(LocalBaseItem item) => item.parentsType == (int)eItem.Free && item.id == (int)eFreeItem.SpinModeGenerator;

    public override void started(LocalBaseItem item, CoolTimeListener.RegistCallback timer)
    {
        countDown(timer);
        // Sent after the countdown is set up; the message carries the item's uuid, not its
        // remaining time.
        tellFarm(item);
    }

    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer) => tellFarm(item);

    public override void skipped(LocalBaseItem item, eItemEvent itemEvent, S2C_SkipCoolTime answer, Action<eItemEvent, object?>? cbReturn) => tellFarm(item);

    private static void tellFarm(LocalBaseItem item) => GameMsgHelper.post(new sendMsgToBottom(eMessageUI.HorseStatus, item.uuid));
}
