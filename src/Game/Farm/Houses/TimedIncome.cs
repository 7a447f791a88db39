/*
 * Passes the steps of a building's timer on to the farm status window and the income badge. It
 * accepts timers of every building, but the end and the skip are handled for the ground alone.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Farm;

/// <summary>The farm earns as time goes by.</summary>
public class TimedIncome : TimedThing
{
    protected override bool isFor(LocalBaseItem item) => item.parentsType == (int)eItem.Building;

    public override void started(LocalBaseItem item, CoolTimeListener.RegistCallback timer)
    {
        countDown(timer);
        tell(eMessageUI.HorseStatus, timer.id, eResource.UIFarmStatusWindow);
    }

    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer)
    {
        if (item.childType != (int)eFarmHouse.Ground)
            return;

        tell(eMessageUI.HorseStatus, item.uuid, eResource.UIFarmStatusWindow);
        refreshBadges(eNotification.FarmIncome);
    }

    /// <summary>
    /// A skip also pays, so the window gets the gold from the answer, and the item's next event is
    /// started before the badges are refreshed.
    /// </summary>
    public override void skipped(LocalBaseItem item, eItemEvent itemEvent, S2C_SkipCoolTime answer, Action<eItemEvent, object?>? cbReturn)
    {
        if (item.childType != (int)eFarmHouse.Ground)
            return;

        tell(eMessageUI.HorseStatus, item.uuid, eResource.UIFarmStatusWindow);
        tell(eMessageUI.CurrencyAdd, answer.gold, eResource.UIFarmStatusWindow);
        server.startEvent(item);
        refreshBadges(eNotification.FarmIncome);
    }
}
