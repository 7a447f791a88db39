using System.Collections;
using System.Globalization;
using System.Text.Json;
using Fernhoof.Client;
using Fernhoof.Online;

namespace Fernhoof.Leagues;

/// <summary>When leagues run.</summary>
public static class LeagueCalendar
{
    private const string ControlKey = "LeagueControl";
    private static readonly eLeague[] Leagues = [eLeague.League1, eLeague.League2, eLeague.League3];

    /// <summary>Reads all that the leagues need. Without a schedule there are none, but the player is signed in all the same.</summary>
    public static void readAll(PlayFabHelper online, Action goOn)
    {
        online.GetGameTitleDataFirst(_ => goOn());
        online.getWorldRankList();
    }

    extension(PlayFabHelper online)
    {
        public List<LeagueData> leagueList => online.remember<LeagueMemory>().leagues;

        public LeagueData? findLeagueData(eLeague leagueType) => online.leagueList.Find(league => league.l == (int)leagueType);

        /// <summary>Whether leagues are on at all.</summary>
        public void GetGameTitleLeagueOpen(Action<LeagueControl>? successCallback, Action<PlayFabError>? errorCallbackLocal) =>
            online.call<Dictionary<string, string>>(
                reply => online.backend.getTitleData([ControlKey], reply),
                data =>
                {
                    if (read<LeagueControl>(data, ControlKey) is { } control)
                        successCallback?.Invoke(control);
                    else
                        errorCallbackLocal?.Invoke(new PlayFabError(ePlayFabError.Unreadable, ControlKey));
                },
                errorCallbackLocal);

        /// <summary>Reads one league's schedule anew. Whoever holds its record sees the new values.</summary>
        public void GetGameTitleLeagueData(eLeague leagueType, Action<LeagueData?> cb)
        {
            var held = online.findLeagueData(leagueType);
            string key = findKey(leagueType);
            online.call<Dictionary<string, string>>(
                reply => online.backend.getTitleData([key], reply),
                data =>
                {
                    if (held is null || read<LeagueData>(data, key) is not { } fresh)
                    {
                        cb(null);
                        return;
                    }

                    // The last season's board stays the one that was there at sign-in: its prize is worked out from it.
                    (held.o, held.t, held.r) = (fresh.o, fresh.t, fresh.r);
                    cb(held);
                },
                _ => cb(null));
        }

        /// <summary>Waits, shows the seconds that are left, and reads the league's schedule anew.</summary>
        public void isLeagueOpen(eLeague leagueType, float waitTime, Action<bool> cb) =>
            online.StartRoutine(online.checkLeagueOpen(leagueType, waitTime, cb));

        private IEnumerator checkLeagueOpen(eLeague leagueType, float waitTime, Action<bool> cb)
        {
            if (waitTime < 1f)
                yield return null;

            for (int second = (int)waitTime; second > 0; second--)
            {
                string text = GameTableHelper.instance.getString("common_horse_refresh_time");
                GameMsgHelper.post(new setWaitMsg(string.Create(CultureInfo.InvariantCulture, $"{text}: {second}")));
                yield return Wait.Seconds(1f);
            }

            online.GetGameTitleLeagueData(leagueType, league => cb(league is not null));
        }

        /// <summary>Reads all schedules. Calls back with none when there was no answer; the old ones stay then.</summary>
        private void GetGameTitleDataFirst(Action<List<LeagueData>?> cb) => online.call<Dictionary<string, string>>(
            reply => online.backend.getTitleData(null, reply),
            data =>
            {
                foreach (var league in Leagues)
                {
                    if (read<LeagueData>(data, findKey(league)) is not { } fresh)
                        continue;

                    if (online.findLeagueData(league) is { } known && known.v != fresh.v)
                        online.forgetRankList(league);

                    // Signing in again must not list a league twice.
                    online.leagueList.RemoveAll(old => old.l == fresh.l);
                    online.leagueList.Add(fresh);
                }

                cb(online.leagueList);
            },
            _ => cb(null));
    }

    private static string findKey(eLeague league) => "Open" + league;

    private static T? read<T>(Dictionary<string, string> data, string key) where T : class => read<T>(data.GetValueOrDefault(key));

    public static T? read<T>(string? text) where T : class
    {
        try
        {
            return RecordSerializer.FromJson<T>(text);
        }
        catch (JsonException)
        {
            Log.Error($"The league service sent an unreadable {typeof(T).Name}.");
            return null;
        }
    }
}
