/*
 * Stands in for the outside services at their most unhelpful: calls return at once, but no
 * callback is called and no event raised. Code that waits for an answer without a limit of its own
 * will therefore hang, which a service that reports errors would not show. One object takes all
 * six roles, and use puts it into the helpers that hold them. Only the few members with a return
 * value answer, and they say that nothing is there.
 */
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Online;
using Fernhoof.Services;

namespace Fernhoof.Tests;

/// <summary>Outside services that take every call and never say a word.</summary>
internal sealed class SilentServices : ILocaleService, IGamesService, IAnalyticsSink, IAppLovinSdk, IStore, ILeagueBackend
{
    /// <summary>
    /// The handler is dropped, not stored, so a subscriber never learns that the ads are ready.
    /// </summary>
    event Action? IAppLovinSdk.initialized
    {
        add { }
        remove { }
    }

    /// <summary>
    /// Dropped likewise: no ad is ever reported as loaded, failed or closed.
    /// </summary>
    event Action<AppLovinEvent>? IAppLovinSdk.happened
    {
        add { }
        remove { }
    }

    /// <summary>
    /// The one thing that varies: null means that nobody is signed in.
    /// </summary>
    public GamesPlayer? player { get; set; }

    /// <summary>Only for a player who is signed in the league service is asked too.</summary>
    public static void use(bool isSignedIn)
    {
        var silent = new SilentServices { player = isSignedIn ? new GamesPlayer("1", "Kim", "") : null };
        SocialHelper.instance.service = silent;
        // The world must already hold a LocalePlugin, or this throws. The other services hang on
        // static members, and nothing here puts the former ones back.
        World.Current.FindComponent<LocalePlugin>()!.service = silent;
        AdHelper.instance.appLovin = silent;
        InAppHelper.instance.store = silent;
        FirebaseAnalytics.sink = silent;
        PlayFabHelper.Instance.backend = silent;
    }

    public void getCountry(Action<string> answer) { }

    public void getLanguage(Action<string> answer) { }

    /// <summary>
    /// Neither success nor an error text arrives, so a sign-in begun here stays undecided.
    /// </summary>
    public void authenticate(Action<string?> done) { }

    public void requestServerAuth(Action<string?> done) { }

    public void showLeaderboard() { }

    public void showAchievements() { }

    public void activate(bool isLogging) { }

    public void reportProgress(string achievementId, double progress, Action<bool> done) { }

    public void reportScore(long score, string board, Action<bool> done) { }

    /// <summary>
    /// The three initialize methods belong to different interfaces and are told apart by their
    /// parameters alone.
    /// </summary>
    public void initialize(Action<eAnalyticsStatus> done) { }

    public void logEvent(string name, params EventParameter[] parameters) { }

    public void initialize(string sdkKey) { }

    public void load(eAdFormat format, string unitId) { }

    public void showMediationDebugger() { }

    /// <summary>
    /// Answered at once, as there is no callback: whoever asks first will not try to show an ad.
    /// </summary>
    public bool isReady(eAdFormat format, string unitId) => false;

    /// <summary>
    /// If it is called all the same, no event follows, so a caller waiting for the end of the ad
    /// waits on.
    /// </summary>
    public void show(eAdFormat format, string unitId) { }

    public void initialize(IReadOnlyList<StoreProduct> products, Action<bool> done) { }

    /// <summary>
    /// Without a title or a price the shop has to get by with what it knows itself.
    /// </summary>
    public string? getTitle(string productId) => null;

    public string? getPrice(string productId) => null;

    public void restore(Action<bool> done) { }

    /// <summary>
    /// Neither a failure nor null is handed over, so a purchase once begun remains open.
    /// </summary>
    public void buy(string productId, Action<ePurchaseFailure?> done) { }

    public void update() { }

    /// <summary>
    /// Not even an error reply comes, so the login can't fall back on its handling of failures.
    /// </summary>
    public void login(string titleId, string serverAuthCode, Action<Reply<LeagueAccount>> done) { }

    public void getPlayerProfile(string playerId, Action<Reply<AccountProfile>> done) { }

    public void updateDisplayName(string displayName, Action<Reply<string>> done) { }

    public void updateAvatar(string avatarUrl, Action<PlayFabError?> done) { }

    public void setProfileLanguage(string entityId, string entityType, string language, Action<PlayFabError?> done) { }

    public void registerForPush(string deviceToken, string confirmation, Action<PlayFabError?> done) { }

    public void getTitleData(IReadOnlyList<string>? keys, Action<Reply<Dictionary<string, string>>> done) { }

    public void getLeaderboard(string name, int startPosition, int count, int? version, Action<Reply<List<PlayerLeaderboardEntry>>> done) { }

    public void getFriendLeaderboard(string name, int startPosition, int count, Action<Reply<List<PlayerLeaderboardEntry>>> done) { }

    public void getLeaderboardAroundPlayer(string name, int count, int? version, Action<Reply<List<PlayerLeaderboardEntry>>> done) { }

    /// <summary>
    /// The values are taken and forgotten; the caller can't tell whether they have arrived.
    /// </summary>
    public void updateStatistics(IReadOnlyDictionary<string, int> values, Action<PlayFabError?> done) { }

    public void updateUserData(IReadOnlyDictionary<string, string> entries, bool isPublic, Action<PlayFabError?> done) { }

    public void getUserData(string playerId, string key, Action<Reply<string>> done) { }

    public void getInventory(Action<Reply<List<OnlineItem>>> done) { }

    public void consumeItem(string itemInstanceId, int count, Action<PlayFabError?> done) { }

    public void unlockContainer(string catalogVersion, string itemInstanceId, Action<Reply<List<OnlineItem>>> done) { }

    /// <summary>
    /// The time limit is ignored too, so giving up on a match is left to the caller.
    /// </summary>
    public void createMatchTicket(string queue, string attributes, int giveUpAfterSeconds, Action<Reply<string>> done) { }

    public void getMatchTicket(string ticketId, string queue, Action<Reply<MatchTicket>> done) { }

    /// <summary>
    /// Even calling off is not confirmed, so leaving the search must not depend on it.
    /// </summary>
    public void cancelMatchTicket(string ticketId, string queue, Action<PlayFabError?> done) { }

    public void getMatch(string matchId, string queue, Action<Reply<List<MatchMember>>> done) { }

    public void linkGoogle(string serverAuthCode, Action<PlayFabError?> done) { }

    public void getTitlePublicKey(Action<Reply<string>> done) { }

    /// <summary>
    /// No new balance comes back, and the caller can't know whether the amount was booked.
    /// </summary>
    public void changeCurrency(string currency, int amount, Action<Reply<CurrencyBalance>> done) { }

    public void getCatalog(string catalogVersion, Action<Reply<List<CatalogItem>>> done) { }

    public void getStore(string catalogVersion, string storeId, Action<Reply<List<CatalogItem>>> done) { }

    public void purchase(string catalogVersion, string itemId, string currency, int price, Action<Reply<List<OnlineItem>>> done) { }

    public void redeemCoupon(string catalogVersion, string couponCode, Action<Reply<List<OnlineItem>>> done) { }

    public void getStatistics(Action<Reply<Dictionary<string, int>>> done) { }

    public void setObject(string entityId, string entityType, string name, string json, Action<Reply<ProfileVersion>> done) { }

    public void getObjects(string entityId, string entityType, Action<Reply<Dictionary<string, string>>> done) { }

    public void getFiles(string entityId, string entityType, Action<Reply<Dictionary<string, string>>> done) { }

    /// <summary>
    /// What the script would have returned is missing as well, so anything built on its result
    /// doesn't happen.
    /// </summary>
    public void executeScript(string functionName, string parameterJson, Action<Reply<string>> done) { }

    public void createSharedGroup(Action<Reply<string>> done) { }

    public void createGroup(string groupName, string entityId, string entityType, Action<Reply<string>> done) { }
}
