/*
 * Wraps another ILeagueBackend and forwards each call with its arguments unchanged, except for the
 * callback. That one goes through Answer.once together with the value that means failure: null
 * where an object or a text is awaited, false where a yes or no is. PlayFabHelper builds a new
 * wrapper whenever its backend is replaced.
 */
namespace Fernhoof;

/// <summary>Passes calls on to the league service, and answers as for a failure when it stays silent.</summary>
public sealed class LeagueBackendLimit(ILeagueBackend service) : ILeagueBackend
{
    /// <summary>
    /// Has to be handed on each frame: LocalLeagueBackend only queues its answers, and they run
    /// from its update.
    /// </summary>
    public void update() => service.update();

    public void login(string auth, Action<LeagueAccount?> done) => service.login(auth, Answer.once(done, null));

    public void getTitleData(IReadOnlyList<string> keys, Action<Dictionary<string, string>?> done) =>
        service.getTitleData(keys, Answer.once(done, null));

    public void getLeaderboard(string name, int startPosition, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done) =>
        service.getLeaderboard(name, startPosition, count, version, Answer.once(done, null));

    public void getLeaderboardAroundPlayer(string name, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done) =>
        service.getLeaderboardAroundPlayer(name, count, version, Answer.once(done, null));

    public void updateStatistic(string name, int value, Action<bool> done) => service.updateStatistic(name, value, Answer.once(done, false));

    public void updateUserData(string key, string value, Action<bool> done) => service.updateUserData(key, value, Answer.once(done, false));

    /// <summary>
    /// The failure value is null and not an empty text, because an empty text is a valid answer:
    /// that player published nothing.
    /// </summary>
    public void getUserData(string playerId, string key, Action<string?> done) => service.getUserData(playerId, key, Answer.once(done, null));

    public void updateAvatar(string avatarUrl, Action<bool> done) => service.updateAvatar(avatarUrl, Answer.once(done, false));

    /// <summary>
    /// Null keeps a failed call apart from an empty list, which means that nothing waits.
    /// </summary>
    public void getInventory(Action<List<OnlineItem>?> done) => service.getInventory(Answer.once(done, null));

    public void consumeItem(string itemInstanceId, int count, Action<bool> done) => service.consumeItem(itemInstanceId, count, Answer.once(done, false));

    public void createMatchTicket(string queue, string attributes, Action<string?> done) =>
        service.createMatchTicket(queue, attributes, Answer.once(done, null));

    public void getMatchTicket(string ticketId, Action<MatchTicket?> done) => service.getMatchTicket(ticketId, Answer.once(done, null));
}
