namespace Fernhoof.Online;

/// <summary>
/// The calls that the game makes to its league service. Every call answers once, on a later frame. Calls that bring
/// nothing back answer null when they were done, and otherwise the error.
/// </summary>
public interface ILeagueBackend : IAccountBackend
{
    /// <summary>Delivers the answers that are due. Called once a frame.</summary>
    void update();

    /// <summary>Makes an account for a player who has none.</summary>
    void login(string titleId, string serverAuthCode, Action<Reply<LeagueAccount>> done);

    void getPlayerProfile(string playerId, Action<Reply<AccountProfile>> done);

    /// <summary>Answers the name as it was taken.</summary>
    void updateDisplayName(string displayName, Action<Reply<string>> done);

    void updateAvatar(string avatarUrl, Action<PlayFabError?> done);

    /// <summary>The language's two letters.</summary>
    void setProfileLanguage(string entityId, string entityType, string language, Action<PlayFabError?> done);

    /// <summary>From now on the device gets messages; the confirmation is the first one.</summary>
    void registerForPush(string deviceToken, string confirmation, Action<PlayFabError?> done);

    /// <summary>The texts of these keys, or of all with null. A key without a text is left out.</summary>
    void getTitleData(IReadOnlyList<string>? keys, Action<Reply<Dictionary<string, string>>> done);

    /// <summary>A part of a board: of the running season, or of the one with this version.</summary>
    void getLeaderboard(string name, int startPosition, int count, int? version, Action<Reply<List<PlayerLeaderboardEntry>>> done);

    /// <summary>The part of a board with the player in its middle. A player without a score stands last.</summary>
    void getLeaderboardAroundPlayer(string name, int count, int? version, Action<Reply<List<PlayerLeaderboardEntry>>> done);

    /// <summary>A part of the running season's board, with nobody but the player and his friends.</summary>
    void getFriendLeaderboard(string name, int startPosition, int count, Action<Reply<List<PlayerLeaderboardEntry>>> done);

    /// <summary>Adds each value to the player's score on the board of that name.</summary>
    void updateStatistics(IReadOnlyDictionary<string, int> values, Action<PlayFabError?> done);

    /// <summary>Keeps texts for the player. Others may read what is public.</summary>
    void updateUserData(IReadOnlyDictionary<string, string> entries, bool isPublic, Action<PlayFabError?> done);

    /// <summary>What a player published. A player who published nothing answers an empty text.</summary>
    void getUserData(string playerId, string key, Action<Reply<string>> done);

    void getInventory(Action<Reply<List<OnlineItem>>> done);

    void consumeItem(string itemInstanceId, int count, Action<PlayFabError?> done);

    /// <summary>Opens a container of a catalogue; answers what was in it.</summary>
    void unlockContainer(string catalogVersion, string itemInstanceId, Action<Reply<List<OnlineItem>>> done);

    /// <summary>Begins to look for another player, and gives up after a while; the id of the search.</summary>
    void createMatchTicket(string queue, string attributes, int giveUpAfterSeconds, Action<Reply<string>> done);

    void getMatchTicket(string ticketId, string queue, Action<Reply<MatchTicket>> done);

    void cancelMatchTicket(string ticketId, string queue, Action<PlayFabError?> done);

    /// <summary>Everybody in a match, the player among them.</summary>
    void getMatch(string matchId, string queue, Action<Reply<List<MatchMember>>> done);
}
