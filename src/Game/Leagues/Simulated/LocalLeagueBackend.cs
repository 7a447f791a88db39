using System.Globalization;
using Fernhoof.Online;

namespace Fernhoof.Leagues;

/// <summary>
/// A league service inside the game. Its rivals are simulated: their scores grow through the season, the same for
/// everybody who looks. What the player has won is kept with the other saved entries.
/// </summary>
public partial class LocalLeagueBackend : ILeagueBackend
{
    public const string PlayerId = "player";

    private const string PresentName = nameof(ePresent.PresentGem);
    private const string PresentId = "present-";
    private const int PresentGems = 20;

    /// <summary>Seasons of a board that are remembered. Of a player who was away it is the one that he raced in that counts.</summary>
    private const int KeptSeasons = 5;

    /// <summary>In days.</summary>
    private const int LongestCareer = 3650;

    private static readonly PlayFabError s_unreachable = new(ePlayFabError.NoAnswer, "The service cannot be reached.");

    private readonly Queue<Action> m_answers = new();
    private readonly LocalMatches m_matches = new();

    /// <summary>While set, every call fails, as without a network.</summary>
    public bool isOffline { get; set; }

    public void update()
    {
        // Calls made by these answers wait for the next frame.
        for (int due = m_answers.Count; due > 0; due--)
            m_answers.Dequeue()();
    }

    public void login(string titleId, string serverAuthCode, Action<Reply<LeagueAccount>> done)
    {
        change(forgetFuture);
        reply(done, new LeagueAccount(PlayerId, PlayerId, "title_player_account"));
    }

    public void getPlayerProfile(string playerId, Action<Reply<AccountProfile>> done)
    {
        var record = load();
        reply(done, new AccountProfile
        {
            DisplayName = findName(record),
            AvatarUrl = record.avatarUrl,
            Locations = [findCountry()],
            Created = new DateTime(record.createdTicks),
        });
    }

    public void updateDisplayName(string displayName, Action<Reply<string>> done)
    {
        if (LeagueRivals.isTaken(displayName))
        {
            reply(done, new PlayFabError(ePlayFabError.NameNotAvailable, "Somebody else has this name."));
            return;
        }

        change(record => record.displayName = displayName);
        reply(done, displayName);
    }

    public void updateAvatar(string avatarUrl, Action<PlayFabError?> done)
    {
        change(record => record.avatarUrl = avatarUrl);
        reply(done);
    }

    /// <summary>Nobody writes to the player from here.</summary>
    public void setProfileLanguage(string entityId, string entityType, string language, Action<PlayFabError?> done) => reply(done);

    /// <inheritdoc cref="setProfileLanguage"/>
    public void registerForPush(string deviceToken, string confirmation, Action<PlayFabError?> done) => reply(done);

    public void getTitleData(IReadOnlyList<string>? keys, Action<Reply<Dictionary<string, string>>> done)
    {
        var data = LeagueSeasons.getTitleData();
        reply(done, keys is null ? data : data.Where(entry => keys.Contains(entry.Key)).ToDictionary());
    }

    public void getLeaderboard(string name, int startPosition, int count, int? version, Action<Reply<List<PlayerLeaderboardEntry>>> done) =>
        reply(done, createBoard(name, version).FindAll(entry => entry.StatValue > 0).Skip(startPosition).Take(count).ToList());

    public void getLeaderboardAroundPlayer(string name, int count, int? version, Action<Reply<List<PlayerLeaderboardEntry>>> done)
    {
        var board = createBoard(name, version);
        int player = board.FindIndex(entry => entry.PlayFabId == PlayerId);
        int start = Math.Clamp(player - count / 2, 0, Math.Max(board.Count - count, 0));
        reply(done, board.Skip(start).Take(count).ToList());
    }

    /// <summary>The rivals are nobody's friends.</summary>
    public void getFriendLeaderboard(string name, int startPosition, int count, Action<Reply<List<PlayerLeaderboardEntry>>> done)
    {
        List<PlayerLeaderboardEntry> friends = createBoard(name, null).FindAll(static entry => entry.PlayFabId == PlayerId && entry.StatValue > 0);
        friends.ForEach(static entry => entry.Position = 0);
        reply(done, friends.Skip(startPosition).Take(count).ToList());
    }

    public void updateStatistics(IReadOnlyDictionary<string, int> values, Action<PlayFabError?> done)
    {
        change(record =>
        {
            foreach (var (name, value) in values)
            {
                int season = LeagueSeasons.getCurrent(name);
                var score = findScore(record, name, season);
                if (score is null)
                    record.scores.Add(score = new Score { board = name, season = season });

                score.value += value;
            }
        });
        reply(done);
    }

    public void updateUserData(IReadOnlyDictionary<string, string> entries, bool isPublic, Action<PlayFabError?> done)
    {
        change(record =>
        {
            record.published.RemoveAll(entry => entries.ContainsKey(entry.key));
            record.published.AddRange(entries.Select(entry => new Published { key = entry.Key, value = entry.Value }));
        });
        reply(done);
    }

    public void getUserData(string playerId, string key, Action<Reply<string>> done) => reply(done, playerId == PlayerId
        ? load().published.Find(entry => entry.key == key)?.value ?? ""
        : RecordSerializer.ToJson(RivalHorses.create(playerId, key)));

    /// <summary>Each week brings one present, beside what the player bought.</summary>
    public void getInventory(Action<Reply<List<OnlineItem>>> done)
    {
        string present = findPresentId();
        var record = load();
        List<OnlineItem> items = record.items;
        if (record.lastPresent != present)
            items.Add(new OnlineItem { ItemInstanceId = present, DisplayName = PresentName, RemainingUses = PresentGems });
        reply(done, items);
    }

    public void consumeItem(string itemInstanceId, int count, Action<PlayFabError?> done)
    {
        if (load().items.Exists(item => item.ItemInstanceId == itemInstanceId))
        {
            useUp(itemInstanceId, count, done);
            return;
        }

        // A game that has been open since last week still shows last week's present.
        int week = findWeek(itemInstanceId);
        if (week <= findWeek(load().lastPresent) || week > LeagueSeasons.getWeek())
        {
            reply(done, refuse("There is no such item."));
            return;
        }

        change(record => record.lastPresent = itemInstanceId);
        reply(done);
    }

    /// <summary>This service hands out no containers.</summary>
    public void unlockContainer(string catalogVersion, string itemInstanceId, Action<Reply<List<OnlineItem>>> done) =>
        reply(done, refuse("There is no such container."));

    public void createMatchTicket(string queue, string attributes, int giveUpAfterSeconds, Action<Reply<string>> done) =>
        reply(done, m_matches.begin(attributes, giveUpAfterSeconds));

    public void getMatchTicket(string ticketId, string queue, Action<Reply<MatchTicket>> done) => reply(done, m_matches.getTicket(ticketId));

    public void cancelMatchTicket(string ticketId, string queue, Action<PlayFabError?> done)
    {
        m_matches.cancel(ticketId);
        reply(done);
    }

    public void getMatch(string matchId, string queue, Action<Reply<List<MatchMember>>> done) =>
        reply(done, m_matches.getMembers(matchId, PlayerId));

    /// <summary>Since the player signed in for the first time. A clock that was set wrong makes nobody's career endless.</summary>
    public static int countDays() => (int)Math.Clamp((Clock.Current.Now - new DateTime(load().createdTicks)).TotalDays, 0d, LongestCareer);

    private static PlayFabError refuse(string reason) => new(ePlayFabError.Unknown, reason);

    /// <summary>Answers with a value or an error. Whatever the answer is, it does not come while nobody can be reached.</summary>
    private void reply<T>(Action<Reply<T>> done, Reply<T> answer)
        where T : class => m_answers.Enqueue(() => done(isOffline ? s_unreachable : answer));

    /// <inheritdoc cref="reply{T}"/>
    private void reply(Action<PlayFabError?> done, PlayFabError? error = null) => m_answers.Enqueue(() => done(isOffline ? s_unreachable : error));

    private void change(Action<Record> edit)
    {
        if (isOffline)
            return;

        var record = load();
        edit(record);
        save(record);
    }

    /// <summary>A player who was never given a name is called by what he is, in his own language.</summary>
    private static string findName(Record record) =>
        record.displayName.Length > 0 ? record.displayName : GameTableHelper.instance.getString("league_player_name");

    private static string findCountry() => RegionInfo.CurrentRegion.TwoLetterISORegionName.ToLowerInvariant();

    private static List<PlayerLeaderboardEntry> createBoard(string name, int? version)
    {
        int season = version ?? LeagueSeasons.getCurrent(name);
        var record = load();
        // Nobody leads a season that has just begun: until then the places of the last one hold.
        Dictionary<string, int> before = findScores(name, season - 1, record).ToDictionary(static entry => entry.PlayFabId, static entry => entry.StatValue);
        List<PlayerLeaderboardEntry> board = [.. findScores(name, season, record)
            .OrderByDescending(static entry => entry.StatValue)
            .ThenByDescending(entry => before.GetValueOrDefault(entry.PlayFabId))];
        for (int i = 0; i < board.Count; i++)
            board[i].Position = i;

        return board;
    }

    /// <summary>Of everybody, not in order.</summary>
    private static List<PlayerLeaderboardEntry> findScores(string name, int season, Record record) =>
    [
        .. LeagueRivals.createBoard(name, season, LeagueSeasons.getProgress(name, season)),
        new PlayerLeaderboardEntry
        {
            PlayFabId = PlayerId,
            DisplayName = findName(record),
            StatValue = findScore(record, name, season)?.value ?? 0,
            Profile = new PlayerProfile { AvatarUrl = record.avatarUrl, Locations = [findCountry()] },
        },
    ];

    private static string findPresentId() => FormattableString.Invariant($"{PresentId}{LeagueSeasons.getWeek()}");

    /// <summary>The week whose present this is; -1 for anything else.</summary>
    private static int findWeek(string itemId) =>
        itemId.StartsWith(PresentId, StringComparison.Ordinal) && int.TryParse(itemId.AsSpan(PresentId.Length), CultureInfo.InvariantCulture, out int week) ? week : -1;

    private static Score? findScore(Record record, string board, int season) =>
        record.scores.Find(score => score.board == board && score.season == season);

    /// <summary>What was done while the computer's clock was ahead has not happened, but for a present: it was this week's.</summary>
    private static void forgetFuture(Record record)
    {
        record.scores.RemoveAll(static score => score.season > LeagueSeasons.getCurrent(score.board));
        if (findWeek(record.lastPresent) > LeagueSeasons.getWeek())
            record.lastPresent = findPresentId();
    }

    private static Record load() => JsonHelper.fromJson<Record>(PreferenceStore.Current.GetString(PlayerPrefsKey.LeagueService, "")) ?? new Record();

    /// <summary>Written with the farm, in one piece: what is used up here is handed over there.</summary>
    private static void save(Record record)
    {
        record.scores = [.. record.scores.GroupBy(static score => score.board).SelectMany(static board => board.OrderByDescending(static score => score.season).Take(KeptSeasons))];
        PreferenceStore.Current.SetString(PlayerPrefsKey.LeagueService, RecordSerializer.ToJson(record));
    }

    private sealed class Record
    {
        public string displayName = "";
        public string avatarUrl = "avatar_01";
        public long createdTicks = Clock.Current.Now.Ticks;
        public string lastPresent = "";
        public List<Score> scores = [];
        public List<Published> published = [];
        public List<OnlineItem> items = [];
        public List<Balance> balances = [];
        public List<string> coupons = [];

        /// <summary>By their names; the other players' games never ask for them.</summary>
        public List<Published> objects = [];

        public int profileVersion;
    }

    /// <summary>A text that the player keeps here.</summary>
    private sealed class Published
    {
        public string key = "";
        public string value = "";
    }

    private sealed class Balance
    {
        public string currency = "";
        public int amount;
    }

    private sealed class Score
    {
        public string board = "";
        public int season;
        public int value;
    }
}
