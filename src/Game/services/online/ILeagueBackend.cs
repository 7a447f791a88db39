namespace Fernhoof;

/// <summary>
/// The calls that the game makes to its league service. Every call answers once, on a later frame. A missing
/// answer (<c>null</c> or <c>false</c>) means that the call failed.
/// </summary>
public interface ILeagueBackend
{
    /// <summary>Delivers the answers that are due. Called once a frame.</summary>
    void update();

    void login(string auth, Action<LeagueAccount?> done);

    /// <summary>The texts of these keys. A key without a text is left out.</summary>
    void getTitleData(IReadOnlyList<string> keys, Action<Dictionary<string, string>?> done);

    /// <summary>A part of a board: of the running season, or of the one with this version.</summary>
    void getLeaderboard(string name, int startPosition, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done);

    /// <summary>The part of a board with the player in its middle. A player without a score stands last.</summary>
    void getLeaderboardAroundPlayer(string name, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done);

    void updateStatistic(string name, int value, Action<bool> done);

    void updateUserData(string key, string value, Action<bool> done);

    /// <summary>What a player published. A player who published nothing answers an empty text.</summary>
    void getUserData(string playerId, string key, Action<string?> done);

    void updateAvatar(string avatarUrl, Action<bool> done);

    void getInventory(Action<List<OnlineItem>?> done);

    void consumeItem(string itemInstanceId, int count, Action<bool> done);

    /// <summary>Begins to look for another player; the id of the search.</summary>
    void createMatchTicket(string queue, string attributes, Action<string?> done);

    void getMatchTicket(string ticketId, Action<MatchTicket?> done);
}
