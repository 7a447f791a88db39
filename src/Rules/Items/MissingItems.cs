/*
 * Fills gaps in a save from the tables: generators, leagues, and timers that a waiting item should
 * have but the CoolTimeDB lacks. canRestore tells beforehand whether the needed rows exist; the
 * two restore methods do not call it and pass over a league without a ticket row. A generator that
 * is found is not added again, and a timer that exists keeps its end.
 */
using Fernhoof.Leagues;

namespace Fernhoof.Items;

/// <summary>Gives older saves the generators and leagues that have come since, and lost timers a fresh start.</summary>
public static class MissingItems
{
    private const int Minute = 60;
    private const int FirstSpinSecond = 10 * Minute;
    private static readonly eLeague[] s_leagues = [eLeague.League1, eLeague.League2, eLeague.League3];

    private static GameTableHelper Tables => GameTableHelper.instance;

    /// <summary>
    /// Only the kinds Free and League depend on these rows; for a list without them the answer is
    /// true with no lookup. One league without a ticket row is enough for false.
    /// </summary>
    public static bool canRestore(List<int> parentsIds)
    {
        bool needsLeagues = parentsIds.Contains((int)eItem.Free) || parentsIds.Contains((int)eItem.League);
        return !needsLeagues || (s_leagues.All(league => findTicket(league) is not null)
            && Tables.getRow<RaceSettingRow>(eTable.RaceSettings, 1) is not null);
    }

    public static void restoreGenerators(ItemDB itemDB, CoolTimeDB coolTimeDB)
    {
        // The table counts in minutes, the timers in seconds: 5 becomes 300. Without the row the
        // wait is 0.
        int spinSecond = (Tables.getRow<RaceSettingRow>(eTable.RaceSettings, 1)?.spinCoolTime ?? 0) * Minute;
        // A new spin generator waits 600 seconds, while one that has lost its timer waits the full
        // time from the table.
        restore(eFreeItem.SpinModeGenerator, eItemEvent.Opening, FirstSpinSecond, spinSecond);
        restore(eFreeItem.RaceViewGenerator, eItemEvent.Shop, 1, 1);
        restore(eFreeItem.PassExpGenerator, eItemEvent.Shop, 1, 1);
        foreach (var ticket in s_leagues.Select(findTicket).OfType<LeagueTicketRow>())
        {
            int second = ticket.default_ChargeTime * Minute;
            restore((eFreeItem)ticket.makerItem_Id, eItemEvent.Opening, second, second);
        }

        // A missing generator is added with firstSecond. One that stands in itemEvent without a
        // timer gets a new one of the length second. One in any other state is left alone, as it
        // is not waiting for this event.
        void restore(eFreeItem id, eItemEvent itemEvent, int firstSecond, int second)
        {
            if (itemDB.findById((int)id) is not { } generator)
                FreeGenerators.add(itemDB, coolTimeDB, id, 1, itemEvent, firstSecond);
            else if (generator.itemEvent == itemEvent && !coolTimeDB.existCoolTime(generator.uuid, (int)itemEvent))
                coolTimeDB.addCoolTimeFromNow(generator.uuid, (int)itemEvent, second);
        }
    }

    /// <summary>Answers the leagues and their tickets.</summary>
    public static List<LocalBaseItem> restoreLeagues(ItemDB itemDB, CoolTimeDB coolTimeDB, LocalLeagues leagues)
    {
        var items = new List<LocalBaseItem>();
        foreach (var row in s_leagues.Select(findTicket).OfType<LeagueTicketRow>())
        {
            var league = LeagueRules.findOrCreate(itemDB, coolTimeDB, leagues, row);
            items.Add(league);
            if (itemDB.findById(row.makingTicket_Id) is not { } ticket)
                continue;

            items.Add(ticket);
            // A maker that is done has to work again while tickets are short. With 2 of 5 tickets,
            // OpenDone goes back to Opening; with 5 of 5 it stays.
            if (ticket.count < row.default_CountMax && itemDB.findById(row.makerItem_Id) is { itemEvent: eItemEvent.OpenDone } maker)
            {
                maker.itemEvent = eItemEvent.Opening;
                if (!coolTimeDB.existCoolTime(maker.uuid, (int)eItemEvent.Opening))
                    coolTimeDB.addCoolTimeFromNow(maker.uuid, (int)eItemEvent.Opening, row.default_ChargeTime * Minute);
            }
        }

        return items;
    }

    private static LeagueTicketRow? findTicket(eLeague league) =>
        Tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(league);
}
