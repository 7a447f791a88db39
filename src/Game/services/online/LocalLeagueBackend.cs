/*
 * Plays the league service without a network. A call works out its result at once and queues the
 * answer; update, run once a frame, delivers it, so a callback never runs inside the call that
 * asked. Boards are built anew for each request from LeagueRivals, the calendar in LeagueSeasons
 * and the player's stored score. Scores, avatar and the last present taken form one JSON record in
 * PreferenceStore, which methods load, change and save as a whole.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>
/// A league service inside the game. Its rivals are simulated: their scores grow through the season, the same for
/// everybody who looks. What the player has won is kept with the other saved entries.
/// </summary>
public class LocalLeagueBackend : ILeagueBackend
{
    public const string PlayerId = "player";

    private const string StoreKey = "LeagueService";
    private const string PresentName = "PresentGem";
    private const int PresentGems = 20;

    private readonly Queue<Action> m_answers = new();
    private readonly LocalMatches m_matches = new();

    /// <summary>While set, every call fails, as without a network.</summary>
    public bool isOffline { get; set; }

    /// <summary>
    /// Runs answers in the order of their calls. Each leaves the queue before it runs, so one that
    /// throws isn't repeated, and those behind it stay for the next update.
    /// </summary>
    public void update()
    {
        // Calls made by these answers wait for the next frame.
        for (int due = m_answers.Count; due > 0; due--)
            m_answers.Dequeue()();
    }

    public void login(string auth, Action<LeagueAccount?> done)
    {
        var record = load();
        string country = RegionInfo.CurrentRegion.TwoLetterISORegionName.ToLowerInvariant();
        reply(done, new LeagueAccount(PlayerId, GameTableHelper.instance.getString("league_player_name"), record.avatarUrl, country));
    }

    public void getTitleData(IReadOnlyList<string> keys, Action<Dictionary<string, string>?> done)
    {
        var data = LeagueSeasons.getTitleData();
        reply(done, data.Where(entry => keys.Contains(entry.Key)).ToDictionary());
    }

    /// <summary>
    /// Entries without points are dropped before the part is cut out. A start behind the last entry
    /// gives an empty list, not a failure.
    /// </summary>
    public void getLeaderboard(string name, int startPosition, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done) =>
        reply(done, createBoard(name, version).FindAll(entry => entry.StatValue > 0).Skip(startPosition).Take(count).ToList());

    public void getLeaderboardAroundPlayer(string name, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done)
    {
        var board = createBoard(name, version);
        int player = board.FindIndex(entry => entry.PlayFabId == PlayerId);
        // Keeps the part full at both ends. With 50 entries and a count of 10, a player at index
        // 47 gives 42, cut to 40, so 40 to 49 are shown; index 2 gives -3, raised to 0. A board
        // shorter than count starts at 0.
        int start = Math.Clamp(player - count / 2, 0, Math.Max(board.Count - count, 0));
        reply(done, board.Skip(start).Take(count).ToList());
    }

    public void updateStatistic(string name, int value, Action<bool> done)
    {
        if (!isOffline)
        {
            var record = load();
            var score = findScore(record, name, LeagueSeasons.getCurrent(name));
            if (score is null)
                record.scores.Add(score = new Score { board = name, season = LeagueSeasons.getCurrent(name) });

            // Adds to the season's score and doesn't replace it: reports of 10 and 5 make 15.
            // Callers must pass the gain, not the total.
            score.value += value;
            save(record);
        }

        reply(done, !isOffline);
    }

    public void updateUserData(string key, string value, Action<bool> done) => reply(done, !isOffline);

    public void getUserData(string playerId, string key, Action<string?> done) =>
        reply(done, RecordSerializer.ToJson(LeagueRivals.createHorse(playerId, key)));

    public void updateAvatar(string avatarUrl, Action<bool> done)
    {
        if (!isOffline)
        {
            var record = load();
            record.avatarUrl = avatarUrl;
            save(record);
        }

        reply(done, !isOffline);
    }

    /// <summary>Each week brings one present.</summary>
    public void getInventory(Action<List<OnlineItem>?> done)
    {
        string present = findPresentId();
        List<OnlineItem> items = load().lastPresent == present
            ? []
            : [new OnlineItem { ItemInstanceId = present, DisplayName = PresentName, RemainingUses = PresentGems }];
        reply(done, items);
    }

    public void consumeItem(string itemInstanceId, int count, Action<bool> done)
    {
        var record = load();
        // The id must be that of the running week, so a present listed last week and taken after
        // the change is refused. The count plays no part: a present goes as a whole.
        bool isHeld = !isOffline && itemInstanceId == findPresentId() && record.lastPresent != itemInstanceId;
        if (isHeld)
        {
            record.lastPresent = itemInstanceId;
            save(record);
        }

        reply(done, isHeld);
    }

    public void createMatchTicket(string queue, string attributes, Action<string?> done) => reply(done, Guid.NewGuid().ToString("N"));

    /// <summary>
    /// LocalMatches answers the first question about an id with nobody and later ones with a rival,
    /// so the asker has to poll.
    /// </summary>
    public void getMatchTicket(string ticketId, Action<MatchTicket?> done) => reply(done, m_matches.getTicket(ticketId));

    /// <summary>
    /// isOffline is read when the answer is delivered, so going offline after the call still turns
    /// it into null. The overload for bool delivers what was settled at the call.
    /// </summary>
    private void reply<T>(Action<T?> done, T answer) where T : class => m_answers.Enqueue(() => done(isOffline ? null : answer));

    private void reply(Action<bool> done, bool isDone) => m_answers.Enqueue(() => done(isDone));

    private static List<PlayerLeaderboardEntry> createBoard(string name, int? version)
    {
        int season = version ?? LeagueSeasons.getCurrent(name);
        var record = load();
        var board = LeagueRivals.createBoard(name, season, LeagueSeasons.getProgress(name, season));
        board.Add(new PlayerLeaderboardEntry
        {
            PlayFabId = PlayerId,
            DisplayName = PlayFabHelper.Instance.FacebookUserName,
            StatValue = findScore(record, name, season)?.value ?? 0,
            Profile = new PlayerProfile { AvatarUrl = record.avatarUrl, Locations = PlayFabHelper.Instance.myLocations },
        });
        // The sort is stable and the player was added last, so he stands behind rivals with the
        // same score. Positions count from 0.
        board = [.. board.OrderByDescending(entry => entry.StatValue)];
        for (int i = 0; i < board.Count; i++)
            board[i].Position = i;

        return board;
    }

    /// <summary>
    /// The week number makes the id new each week, so remembering only the last id taken is enough
    /// to give one present a week.
    /// </summary>
    private static string findPresentId() => FormattableString.Invariant($"present-{LeagueSeasons.getWeek()}");

    private static Score? findScore(Record record, string board, int season) =>
        record.scores.Find(score => score.board == board && score.season == season);

    private static Record load() => RecordSerializer.FromJson<Record>(PreferenceStore.Current.GetString(StoreKey, "")) ?? new Record();

    /// <summary>
    /// Seasons are counted per board, as their lengths differ. While a board is in season 10, its
    /// scores of 9 and 10 stay and that of 8 goes.
    /// </summary>
    private static void save(Record record)
    {
        // Nobody asks for boards older than the last season.
        record.scores.RemoveAll(score => score.season < LeagueSeasons.getCurrent(score.board) - 1);
        PreferenceStore.Current.SetString(StoreKey, RecordSerializer.ToJson(record));
        PreferenceStore.Current.Flush();
    }

    private sealed class Record
    {
        public string avatarUrl = "avatar_01";
        public string lastPresent = "";
        public List<Score> scores = [];
    }

    private sealed class Score
    {
        public string board = "";
        public int season;
        public int value;
    }
}
