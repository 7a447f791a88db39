/*
 * Times the making of league tickets. Start opens a timer while the ticket count is below the
 * row's maximum and otherwise reports the maker as done. End hands over to
 * LeagueTicketRules.collect, which adds the tickets, stops the timer and picks the maker's next
 * state.
 */
using Fernhoof.Items;

namespace Fernhoof.Leagues;

/// <summary>A maker works on the next ticket while the player has room for it.</summary>
public class LeagueTicketCoolTime : CoolTimeRule
{
    private const int Minute = 60;

    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) => LeagueTicketRules.isMaker(item);

    public override eProtocolError start(C2S_StartCoolTime request, LocalBaseItem item, S2C_StartCoolTime answer)
    {
        if (GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByGenerator(item.id) is not { } row)
            return eProtocolError.FailedFindRow;

        // findTicket adds a ticket item with count 0 if the player has none, so this check can
        // write to the item database.
        if (LeagueTicketRules.findTicket(getDB<ItemDB>(eDB.Item), row).count < row.default_CountMax)
        {
            // The charge time is in minutes: 30 in the table is passed on as 1800 seconds.
            open(item, row.default_ChargeTime * Minute, answer);
            return eProtocolError.None;
        }

        answer.cb = new() { id = item.uuid, type = (int)eItemEvent.OpenDone };
        return finishOpening(item);
    }

    public override eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer) =>
        request.eEvent == eItemEvent.Opening
            ? LeagueTicketRules.collect(getDB<ItemDB>(eDB.Item), getDB<CoolTimeDB>(eDB.CoolTime), item)
            : eProtocolError.None;
}
