using Fernhoof.Items;

namespace Fernhoof.Leagues;

/// <summary>Keeps the player's league entries in step with the schedule of the league service.</summary>
public static class LeagueRules
{
    private static LocalServer Server => LocalServer.instance;

    /// <summary>Takes over which leagues there are, and which run.</summary>
    public static void merge(List<LeagueData> schedule)
    {
        var leagues = Server.getDB<LeagueDB>(nameof(eDB.League)).leagues;
        foreach (var data in schedule)
        {
            if (GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind((eLeague)data.l) is { } ticket)
                findOrCreate(Server.getDB<ItemDB>(nameof(eDB.Item)), Server.getDB<CoolTimeDB>(nameof(eDB.CoolTime)), leagues, ticket);
        }
    }

    /// <summary>
    /// The player's entry in a league, as the league service has it now. A league that is new to the player comes with
    /// one ticket; its season gets a timer as soon as the service has told the end.
    /// </summary>
    public static LocalLeague findOrCreate(ItemDB itemDB, CoolTimeDB coolTimeDB, LocalLeagues leagues, LeagueTicketRow ticket)
    {
        var league = leagues.find(ticket.leagueKind) ?? create(itemDB, leagues, ticket);
        if (LeagueService.current.findLeagueData(ticket.leagueKind) is not { } data)
            return league;

        league.open = data.o;
        league.raceId = data.r;
        // Results that were read while the computer's clock was ahead are still to come.
        league.version = Math.Min(league.version, data.v);
        if (league.itemEvent == eItemEvent.Opening)
            TimerRules.restartUntil(coolTimeDB, league, eItemEvent.Opening, findSeasonEnd(data));

        return league;
    }

    /// <summary>When the running season ends, or the next one starts: a tick count of local time.</summary>
    public static long findSeasonEnd(LeagueData data) => LeagueService.current.convertTime(data.t).Ticks;

    private static LocalLeague create(ItemDB itemDB, LocalLeagues leagues, LeagueTicketRow ticket)
    {
        int kind = (int)ticket.leagueKind;
        var item = itemDB.add((int)eItem.League, kind, ticket.id, 1, 0);
        item.itemEvent = eItemEvent.Opening;
        var league = new LocalLeague();
        league.setItem(item);
        leagues.Add(league);
        itemDB.add((int)eItem.LeagueTicket, kind, ticket.makingTicket_Id, 1, 0);
        return league;
    }
}
