using Fernhoof.Items;

namespace Fernhoof.Leagues;

/// <summary>League tickets are made one after another until the player holds enough.</summary>
public static class LeagueTicketRules
{
    public static bool isMaker(LocalBaseItem item) =>
        item.parentsType == (int)eItem.Free && item.id is >= (int)eFreeItem.league1Generator and <= (int)eFreeItem.league3Generator;

    /// <summary>The player's tickets of a league. Makers work from the first day, also for players who never saw a league.</summary>
    public static LocalBaseItem findTicket(ItemDB itemDB, LeagueTicketRow row) =>
        itemDB.findById(row.makingTicket_Id) ?? itemDB.add((int)eItem.LeagueTicket, (int)row.leagueKind, row.makingTicket_Id, 0, 0);

    /// <summary>Adds what a maker has made, also while the game was closed.</summary>
    public static eProtocolError collect(ItemDB itemDB, CoolTimeDB coolTimeDB, LocalBaseItem maker)
    {
        if (GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByGenerator(maker.id) is not { } row)
            return eProtocolError.FailedFindRow;
        if (coolTimeDB.findCoolTime(maker.uuid, (int)maker.itemEvent) is not { } timer)
            return eProtocolError.FailedFindItem;

        var ticket = findTicket(itemDB, row);

        double overdueMinutes = TimeSpan.FromTicks(Clock.Current.Now.Ticks - timer.coolTime).TotalMinutes;
        int made = (int)Math.Clamp(overdueMinutes / Math.Max(row.default_ChargeTime, 1), 1d, row.default_CountMax);
        if (ticket.count < row.default_CountMax)
            ticket.count = Math.Min(ticket.count + made, row.default_CountMax);

        TimerRules.stop(coolTimeDB, maker.uuid, maker.itemEvent);
        maker.itemEvent = ticket.count < row.default_CountMax ? eItemEvent.Opening : eItemEvent.OpenDone;
        return eProtocolError.None;
    }
}
