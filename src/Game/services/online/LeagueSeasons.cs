namespace Fernhoof;

/// <summary>The calendar of the league service inside the game: each league starts a new season every few days.</summary>
public static class LeagueSeasons
{
    private const int WeekDays = 7;
    private static readonly DateTime s_firstMonday = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Local);

    /// <summary>The number of the running season of a board.</summary>
    public static int getCurrent(string board) => (int)(Clock.Current.Now - s_firstMonday).TotalDays / findDays(board);

    public static int getWeek() => (int)(Clock.Current.Now - s_firstMonday).TotalDays / WeekDays;

    /// <summary>How much of a season has passed, from 0 to 1.</summary>
    public static float getProgress(string board, int season)
    {
        double days = (Clock.Current.Now - s_firstMonday).TotalDays - (double)season * findDays(board);
        return (float)Math.Clamp(days / findDays(board), 0d, 1d);
    }

    public static Dictionary<string, string> getTitleData()
    {
        var data = new Dictionary<string, string> { ["LeagueControl"] = RecordSerializer.ToJson(new LeagueControl { o = 1 }) };
        foreach (var league in new[] { eLeague.League1, eLeague.League2, eLeague.League3 })
        {
            if (findRace(league) is { } race)
                data[$"Open{league}"] = RecordSerializer.ToJson(createLeague(league, race));
        }

        return data;
    }

    private static LeagueData createLeague(eLeague league, RaceRow race)
    {
        string board = league.ToString();
        int season = getCurrent(board);
        var end = s_firstMonday.AddDays((double)(season + 1) * findDays(board));

        // The player's side adds the whole hours of its time zone again.
        var utcEnd = DateTime.SpecifyKind(end, DateTimeKind.Utc).AddHours(-PlayFabHelper.Instance.myLocationAddTime);
        return new LeagueData
        {
            l = (int)league,
            o = 1,
            t = (long)(utcEnd - DateTime.UnixEpoch).TotalMilliseconds,
            r = race.id,
            v = season - 1,
        };
    }

    /// <summary>A league runs the race that asks for its ticket.</summary>
    private static RaceRow? findRace(eLeague league)
    {
        var tables = GameTableHelper.instance;
        var ticket = tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(league);
        return ticket is null
            ? null
            : tables.getTable<RaceTable>(eTable.Race).rows
                .FirstOrDefault(race => race.raceType == (int)eRaceMode.League && race.needRanking == ticket.makingTicket_Id);
    }

    /// <summary>Higher leagues take longer; continents start anew every four weeks.</summary>
    private static int findDays(string board) => board switch
    {
        nameof(eLeague.League1) => 3,
        nameof(eLeague.League2) => 5,
        nameof(eLeague.League3) => WeekDays,
        _ => 4 * WeekDays,
    };
}
