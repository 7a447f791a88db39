using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

/// <summary>
/// The calendar of the league service inside the game. Each league starts a new season every few days. In the hour
/// before that it is closed: the old board is settled, and what is won counts for the next one.
/// </summary>
public static class LeagueSeasons
{
    private const int WeekDays = 7;
    private static readonly TimeSpan s_closedTime = TimeSpan.FromHours(1);
    private static readonly DateTime s_firstMonday = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Local);

    private static TimeSpan now => Clock.Current.Now - s_firstMonday;

    /// <summary>The number of the season to which a board counts now.</summary>
    public static int getCurrent(string board) => (int)((now + getClosedTime(board)) / getLength(board));

    public static int getWeek() => (int)now.TotalDays / WeekDays;

    /// <summary>How much of a season has passed, from 0 to 1.</summary>
    public static float getProgress(string board, int season) =>
        (float)Math.Clamp((now - getStart(board, season)) / (getEnd(board, season) - getStart(board, season)), 0d, 1d);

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

    /// <summary>A league runs the race that asks for its ticket.</summary>
    public static RaceRow? findRace(eLeague league)
    {
        var tables = GameTableHelper.instance;
        var ticket = tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(league);
        return ticket is null
            ? null
            : tables.getTable<RaceTable>(eTable.Race).rows
                .FirstOrDefault(race => race.mode == eRaceMode.League && race.ticketId == ticket.makingTicket_Id);
    }

    /// <summary>Higher leagues take longer; continents start anew every four weeks.</summary>
    public static int getDays(string board) => board switch
    {
        nameof(eLeague.League1) => 3,
        nameof(eLeague.League2) => 5,
        nameof(eLeague.League3) => WeekDays,
        _ => 4 * WeekDays,
    };

    private static LeagueData createLeague(eLeague league, RaceRow race)
    {
        string board = league.ToString();
        int season = getCurrent(board);
        var start = getStart(board, season);
        bool isOpen = now >= start;
        var change = s_firstMonday + (isOpen ? getEnd(board, season) : start);

        // The player's side adds the whole hours of its time zone again.
        var utcChange = DateTime.SpecifyKind(change, DateTimeKind.Utc).AddHours(-PlayFabHelper.Instance.myLocationAddTime);
        return new LeagueData
        {
            l = (int)league,
            o = isOpen ? 1 : 0,
            t = (long)(utcChange - DateTime.UnixEpoch).TotalMilliseconds,
            r = race.id,
            v = season - 1,
        };
    }

    private static TimeSpan getStart(string board, int season) => season * getLength(board);

    private static TimeSpan getEnd(string board, int season) => getStart(board, season + 1) - getClosedTime(board);

    private static TimeSpan getLength(string board) => TimeSpan.FromDays(getDays(board));

    /// <summary>Continents never close.</summary>
    private static TimeSpan getClosedTime(string board) => Enum.TryParse<eLeague>(board, out _) ? s_closedTime : TimeSpan.Zero;
}
