/*
 * Takes the place of the outside services in tests and does nothing: callbacks are dropped, and
 * direct questions get false or null. use sets one shared object in each of the places where the
 * game looks for such a service. Code that waits for an answer therefore has to go on by itself,
 * which is different from being told of a failure.
 */
using Engine.Objects;
using MurvexHelper;

namespace Fernhoof.Tests.Game.game;

/// <summary>Outside services that take every call and never say a word.</summary>
internal sealed class SilentServices : ILocaleService, IGamesService, IAnalyticsSink, IAdSdk, IStore, ILeagueBackend
{
    /// <summary>
    /// Both accessors are empty, so handlers are not kept and no ad event can reach them.
    /// </summary>
    event Action<string, eAdEvent>? IAdSdk.Happened
    {
        add { }
        remove { }
    }

    public GamesPlayer? player { get; set; }

    /// <summary>Only for a player who is signed in the league service is asked too.</summary>
    public static void use(bool isSignedIn)
    {
        // The player exists from the start or not at all. authenticate never answers, so nobody
        // can become signed in through it later.
        var silent = new SilentServices { player = isSignedIn ? new GamesPlayer("1", "Kim", "") : null };
        SocialHelper.instance.service = silent;
        // The current world must already hold a LocalePlugin, otherwise this line throws and the
        // services below it stay unset.
        World.Current.FindComponent<LocalePlugin>()!.service = silent;
        AdHelper.instance.sdk = silent;
        InAppHelper.instance.store = silent;
        FirebaseAnalytics.sink = silent;
        PlayFabHelper.Instance.backend = silent;
    }

    public void getLanguage(Action<eLanguage> done) { }

    public void authenticate(Action<string?> done) { }

    public void requestServerAuth(Action<string?> done) { }

    public void showLeaderboard() { }

    public void showAchievements() { }

    /// <summary>
    /// The overloads of initialize differ in their parameters, so one class can serve several
    /// interfaces. None of them reports true or false.
    /// </summary>
    public void initialize(Action<bool> done) { }

    public void logEvent(string name, string? parameterName, string? parameterValue) { }

    public void initialize(string sdkKey, Action<bool> done) { }

    public void load(eAdFormat format, string unitId) { }

    /// <summary>
    /// Asked directly, so it has to answer: no ad is ever ready, whatever was loaded before.
    /// </summary>
    public bool isReady(string unitId) => false;

    public void show(eAdFormat format, string unitId) { }

    public void initialize(IReadOnlyList<StoreProduct> products, Action<bool> done) { }

    /// <summary>
    /// No price is known, so callers must cope with null.
    /// </summary>
    public string? getPrice(string productId) => null;

    public void restore(Action<bool> done) { }

    /// <summary>
    /// Neither success nor a failure reason arrives, so a purchase once begun stays undecided.
    /// </summary>
    public void buy(string productId, Action<ePurchaseFailure?> done) { }

    public void update() { }

    public void login(string auth, Action<LeagueAccount?> done) { }

    /// <summary>
    /// A null result would be an answer too; here done is not called even with that.
    /// </summary>
    public void getTitleData(IReadOnlyList<string> keys, Action<Dictionary<string, string>?> done) { }

    public void getLeaderboard(string name, int startPosition, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done) { }

    public void getLeaderboardAroundPlayer(string name, int count, int? version, Action<List<PlayerLeaderboardEntry>?> done) { }

    public void updateStatistic(string name, int value, Action<bool> done) { }

    public void updateUserData(string key, string value, Action<bool> done) { }

    public void getUserData(string playerId, string key, Action<string?> done) { }

    public void updateAvatar(string avatarUrl, Action<bool> done) { }

    public void getInventory(Action<List<OnlineItem>?> done) { }

    public void consumeItem(string itemInstanceId, int count, Action<bool> done) { }

    /// <summary>
    /// No ticket id is handed out, so a search for a match stays at its first step until the caller
    /// gives up.
    /// </summary>
    public void createMatchTicket(string queue, string attributes, Action<string?> done) { }

    public void getMatchTicket(string ticketId, Action<MatchTicket?> done) { }
}
