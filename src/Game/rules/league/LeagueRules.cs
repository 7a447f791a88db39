namespace Fernhoof;

/// <summary>Keeps the player's league entries in step with the schedule of the league service.</summary>
public static class LeagueRules
{
    private static LocalServer Server => LocalServer.instance;

    /// <summary>A league that is new to the player comes with one ticket and a timer for its season.</summary>
    public static void merge(List<LeagueData> schedule)
    {
        var leagues = Server.getDB<LeagueDB>(nameof(eDB.League))!.leagues;
        foreach (var data in schedule)
        {
            var league = leagues.find((eLeague)data.l) ?? create(leagues, data);
            if (league is null)
                continue;

            league.raceId = data.r;
            league.open = data.o;
        }
    }

    /// <summary>When the running season ends, or the next one starts: a tick count of local time.</summary>
    public static long findSeasonEnd(LeagueData data) => PlayFabHelper.Instance.convertTimeForMurvex(data.t).Ticks;

    private static LocalLeague? create(LocalLeagues leagues, LeagueData data)
    {
        var ticket = GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind((eLeague)data.l);
        if (ticket is null)
            return null;

        var itemDB = Server.getDB<ItemDB>(nameof(eDB.Item))!;
        var item = itemDB.add((int)eItem.League, data.l, ticket.id, 1, 0);
        item.itemEvent = eItemEvent.Opening;
        var league = new LocalLeague();
        league.setItem(item);
        leagues.Add(league);
        Server.getDB<CoolTimeDB>(nameof(eDB.CoolTime))!.addCoolTime(league.uuid, (int)eItemEvent.Opening, findSeasonEnd(data));
        itemDB.add((int)eItem.LeagueTicket, data.l, ticket.makingTicket_Id, 1, 0);
        return league;
    }
}
