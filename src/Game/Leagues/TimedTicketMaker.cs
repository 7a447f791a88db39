/*
 * Keeps a ticket maker going from one ticket to the next. A timer that ends and one that is
 * skipped both lead to goOn, which looks at the item's event to choose between starting the next
 * round and telling the league window.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Leagues;

/// <summary>Makes league tickets, one after the other.</summary>
public class TimedTicketMaker : TimedThing
{
    protected override bool isFor(LocalBaseItem item) => LeagueTicketRules.isMaker(item);

    public override void started(LocalBaseItem item, CoolTimeListener.RegistCallback timer)
    {
        if (timer.type != (int)eItemEvent.Opening)
            return;

        countDown(timer);
        tell(eMessageUI.HorseStatus, timer.id, eResource.UILeagueWindow, eResource.UIItemBuyWindow);
    }

    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer) => goOn(item);

    public override void skipped(LocalBaseItem item, eItemEvent itemEvent, S2C_SkipCoolTime answer, Action<eItemEvent, object?>? cbReturn) => goOn(item);

    private static void goOn(LocalBaseItem item)
    {
        // The item's own event decides, not the answer: while it is still Opening, another ticket
        // is begun on the server.
        if (item.itemEvent == eItemEvent.Opening)
            server.startEvent(item);
        else
            tell(eMessageUI.HorseStatus, item.uuid, eResource.UILeagueWindow);
        tell(eMessageUI.HorseStatus, item.uuid, eResource.UIItemBuyWindow);
        tell(eMessageUI.Refresh, null, eResource.UIShopWindow);
    }
}
