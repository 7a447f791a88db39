using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Fernhoof;

/// <summary>When leagues run.</summary>
public partial class PlayFabHelper
{
    private const string ControlKey = "LeagueControl";
    private static readonly eLeague[] Leagues = [eLeague.League1, eLeague.League2, eLeague.League3];

    public List<LeagueData> leagueList { get; } = [];

    public LeagueData? findLeagueData(eLeague leagueType) => leagueList.Find(league => league.l == (int)leagueType);

    /// <summary>Whether leagues are on at all. Answers none when the service did not.</summary>
    public void GetGameTitleLeagueOpen(Action<LeagueControl?> cb) =>
        service.getTitleData([ControlKey], data => cb(read<LeagueControl>(data, ControlKey)));

    /// <summary>Reads one league's schedule anew. Whoever holds its record sees the new values.</summary>
    public void GetGameTitleLeagueData(eLeague leagueType, Action<LeagueData?> cb) =>
        service.getTitleData([findKey(leagueType)], data =>
        {
            var held = findLeagueData(leagueType);
            if (held is null || read<LeagueData>(data, findKey(leagueType)) is not { } fresh)
            {
                cb(null);
                return;
            }

            held.o = fresh.o;
            held.t = fresh.t;
            held.r = fresh.r;
            cb(held);
        });

    /// <summary>Waits, shows the seconds that are left, and reads the league's schedule anew.</summary>
    public void isLeagueOpen(eLeague leagueType, float waitTime, Action<bool> cb) =>
        StartRoutine(checkLeagueOpen(leagueType, waitTime, cb));

    /// <summary>The player's local time for a time of the service.</summary>
    public DateTime convertTimeForMurvex(long lTime) =>
        DateTime.SpecifyKind(DateTime.UnixEpoch.AddMilliseconds(lTime).AddHours(myLocationAddTime), DateTimeKind.Local);

    private IEnumerator checkLeagueOpen(eLeague leagueType, float waitTime, Action<bool> cb)
    {
        if (waitTime < 1f)
            yield return null;

        for (int second = (int)waitTime; second > 0; second--)
        {
            string text = GameTableHelper.instance.getString("common_horse_refresh_time");
            GameServer.getInstance().setWait(true, string.Create(CultureInfo.InvariantCulture, $"{text}: {second}"));
            yield return Wait.Seconds(1f);
        }

        GetGameTitleLeagueData(leagueType, league => cb(league is not null));
    }

    private void GetGameTitleDataFirst(Action done) => service.getTitleData([.. Leagues.Select(findKey)], data =>
    {
        // Signing in again must not list a league twice.
        leagueList.Clear();
        leagueList.AddRange(Leagues.Select(league => read<LeagueData>(data, findKey(league))).OfType<LeagueData>());
        done();
    });

    private static string findKey(eLeague league) => "Open" + league;

    private static T? read<T>(Dictionary<string, string>? data, string key) where T : class => read<T>(data?.GetValueOrDefault(key));

    private static T? read<T>(string? text) where T : class
    {
        try
        {
            return RecordSerializer.FromJson<T>(text);
        }
        catch (JsonException)
        {
            Logx.error("The league service sent an unreadable {0}.", typeof(T).Name);
            return null;
        }
    }
}
