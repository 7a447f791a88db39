/*
 * Handles the timers of items whose parent type is Box. A start runs the countdown and tells only
 * the farm's middle part, while an end or a skip tells all. An end also passes on the answer's
 * gold and posts a check of the farm's alarms.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Farm;

/// <summary>A chest takes a while to open.</summary>
public class TimedChest : TimedThing
{
    protected override bool isFor(LocalBaseItem item) => item.parentsType == (int)eItem.Box;

    public override void started(LocalBaseItem item, CoolTimeListener.RegistCallback timer)
    {
        countDown(timer);
        tell(eMessageUI.HorseStatus, timer.id, eResource.UIFarmMainMiddle);
    }

    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer)
    {
        showInShop(answer.gold);
        tellAll(eMessageUI.HorseStatus, item.uuid);
        GameMsgHelper.post(new CheckFarmCoolTimeAlarmMsg());
    }

    public override void skipped(LocalBaseItem item, eItemEvent itemEvent, S2C_SkipCoolTime answer, Action<eItemEvent, object?>? cbReturn) =>
        tellAll(eMessageUI.HorseStatus, item.uuid);
}
