/*
 * Sends scores to the league service and reads its boards back, either from a chosen start
 * position or around the player. Each read passes a request through the shared call helper, then
 * wraps the returned list in the result type that its callback expects. A null version asks for
 * the running season, a number for the season with that version. Only the score update and the
 * read that can be limited to friends check the sign-in themselves, so callers of the other reads
 * must see to it beforehand.
 */
namespace Fernhoof.Online;

/// <summary>Scores and boards. A league's and a continent's board are named after their enumeration member.</summary>
public partial class PlayFabHelper
{
    /// <summary>
    /// The service adds the value to the score instead of replacing it, so pass what was gained: 30
    /// on a score of 100 makes 130. Sending the same gain twice counts it twice.
    /// </summary>
    public void UpdateStat(string statisticName, int value, Action? successCallback, Action<PlayFabError>? errorCallbackLocal)
    {
        if (!IsLoggedOnPlayFab)
        {
            Log.Error("UpdateStat => Not logged on PlayFab!");
            // This runs before the method returns, not on a later frame, so a caller must be ready
            // for its error callback at once.
            errorCallbackLocal?.Invoke(new PlayFabError(ePlayFabError.Unknown, "Not logged on PlayFab!"));
            return;
        }

        call(reply => backend.updateStatistics(new Dictionary<string, int> { [statisticName] = value }, reply), successCallback, errorCallbackLocal);
    }

    /// <summary>
    /// Reads the running season from a start position and does not look at the sign-in.
    /// </summary>
    public void GetLeaderboardNormal(string leaderBoardName, int startPosition, int maxResultsCount,
        Action<GetLeaderboardResult> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<PlayerLeaderboardEntry>>(
            reply => backend.getLeaderboard(leaderBoardName, startPosition, maxResultsCount, null, reply),
            page => resultCallbackLocal(new GetLeaderboardResult { Leaderboard = page }),
            errorCallbackLocal);

    /// <summary>A board among friends, or the whole one.</summary>
    public void GetLeaderboardAddictive(string leaderBoardName, bool friendsOnly, int maxResultsCount, Action<GetLeaderboardResult> successCallback, int startPosition = 0)
    {
        // Signed out, the caller hears nothing: there is only a success callback, and it is not
        // called.
        if (!IsLoggedOnPlayFab)
        {
            Log.Error("GetLeaderboard => Not logged on PlayFab!");
            return;
        }

        call<List<PlayerLeaderboardEntry>>(
            reply =>
            {
                // The friends' board takes no version, so both branches read the running season
                // and give the same kind of list.
                if (friendsOnly)
                    backend.getFriendLeaderboard(leaderBoardName, startPosition, maxResultsCount, reply);
                else
                    backend.getLeaderboard(leaderBoardName, startPosition, maxResultsCount, null, reply);
            },
            page =>
            {
                Log.Trace($"GetLeaderboard => Success! (Statistic '{leaderBoardName}', {(friendsOnly ? "Friends" : "Global")}, {page.Count} items found)");
                successCallback(new GetLeaderboardResult { Leaderboard = page });
            });
    }

    /// <summary>A past season's board.</summary>
    public void GetLeaderboardPrev(string leaderBoardName, int startPosition, int maxResultsCount, int version,
        Action<GetLeaderboardResult> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<PlayerLeaderboardEntry>>(
            reply => backend.getLeaderboard(leaderBoardName, startPosition, maxResultsCount, version, reply),
            page => resultCallbackLocal(new GetLeaderboardResult { Leaderboard = page }),
            errorCallbackLocal);

    /// <summary>
    /// The service picks the part with the player in its middle, hence no start position. The
    /// result type differs from that of the reads by position.
    /// </summary>
    public void GetLeaderBoardArroundRank(string leaderBoardName, int maxResultsCount,
        Action<GetLeaderboardAroundPlayerResult> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<PlayerLeaderboardEntry>>(
            reply => backend.getLeaderboardAroundPlayer(leaderBoardName, maxResultsCount, null, reply),
            page => resultCallbackLocal(new GetLeaderboardAroundPlayerResult { Leaderboard = page }),
            errorCallbackLocal);

    /// <summary>The player's part of a past season's board.</summary>
    public void GetLeaderboardOld(string leaderBoardName, int maxResultsCount, int version,
        Action<GetLeaderboardAroundPlayerResult> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<PlayerLeaderboardEntry>>(
            reply => backend.getLeaderboardAroundPlayer(leaderBoardName, maxResultsCount, version, reply),
            page => resultCallbackLocal(new GetLeaderboardAroundPlayerResult { Leaderboard = page }),
            errorCallbackLocal);
}
