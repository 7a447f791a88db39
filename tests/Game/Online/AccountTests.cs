/*
 * Checks the league account's purchases, coupons and clock, the ranking's stored documents, the
 * consent questions and the news about a changed list of games. start() creates a game and logs
 * in, and end() disposes of the game. Requests to the account and the document store answer
 * through callbacks, so run() has to step the world before a test reads a result. The helpers are
 * reached through shared instances, which is why a test that swaps the consent platform puts one
 * back.
 */
using Engine.Objects;
using Fernhoof.Online;
using Fernhoof.Services;

namespace Fernhoof.Tests;

/// <summary>The league service's own shop, and what it keeps for an account.</summary>
public class AccountTests
{
    private const string Catalog = "farm";

    private RulesGame m_game = null!;

    private static PlayFabHelper Online => PlayFabHelper.Instance;

    [SetUp]
    public void start()
    {
        // The game comes first, because run() steps the current world to let the login finish.
        m_game = RulesGame.started();
        Online.LoginWithGoogle("code", _ => { });
        run();
    }

    [TearDown]
    public void end() => m_game.Dispose();

    [Test]
    public void whatIsBoughtIsPaidAndCanBeUsedUpOnce()
    {
        // value is the price that the buyer claims. The first try fails for lack of money even
        // though the price is right.
        var small = new PurchaseItem { storeName = Catalog, item_id = "gems_small", storeCurrency = "HS", value = 50 };
        Assert.That(buy(small), Is.Null, "no money");

        Online.AddMoney("HS", 70);
        run();
        // A claimed price of 1 must be refused although 70 would cover it: the shop goes by its
        // own price.
        small.value = 1;
        Assert.That(buy(small), Is.Null, "not its price");

        small.value = 50;
        OnlineItem bought = buy(small)!;
        // 70 - 50 = 20, and the two refused tries have cost nothing. 20 is less than 50, so the
        // next purchase fails.
        Assert.That(Online.myCurrencies["HS"], Is.EqualTo(20));
        Assert.That(buy(small), Is.Null, "too little is left");

        // Counts only successes, as no failure callback is given. Using the same item up twice
        // must therefore leave it at one.
        int answers = 0;
        Online.DeleteRewardItem(bought, () => answers++, null);
        run();
        Online.DeleteRewardItem(bought, () => answers++, null);
        run();
        Assert.That(answers, Is.EqualTo(1));
    }

    [Test]
    public void aCouponWorksOnce()
    {
        int before = Online.myInven.Count;
        Online.UseCoupon(Catalog, "FIRSTFOAL");
        run();
        Online.UseCoupon(Catalog, "FIRSTFOAL");
        run();
        // Two uses of the same code add one item in total.
        Assert.That(Online.myInven, Has.Count.EqualTo(before + 1));
    }

    [Test]
    public void theServiceTellsThePlayersTime()
    {
        DateTime? now = null;
        Online.GetNowTime(time => now = time, null);
        run();
        // The answer was given some frames before it is compared, so a small difference is
        // allowed.
        Assert.That(now, Is.EqualTo(m_game.clock.Now).Within(TimeSpan.FromSeconds(2)));
    }

    [Test]
    public void trialScoresReplaceEachOther()
    {
        string folder = Directory.CreateTempSubdirectory("documents").FullName;
        var store = new FolderDocuments(folder);
        // The store has to be set before the first score is written.
        FirebaseStore.Instance.initialize(store);
        FirebaseStore.Instance.writeFireStore("1", "Kim", "kr", "avatar_01", 1, 330);
        // Same player, higher score: one document with 331 must be left, not two.
        FirebaseStore.Instance.writeFireStore("1", "Kim", "kr", "avatar_01", 1, 331);
        // A name with a path in it must come back unchanged as a key, while its document stays
        // within the folder.
        FirebaseStore.Instance.writeFireStoreCountry("../kr", 5);
        run();
        IReadOnlyDictionary<string, string>? scores = null, countries = null;
        store.getAll("rankList", documents => scores = documents);
        store.getAll("country", documents => countries = documents);
        run();
        Assert.That(scores!.Keys, Is.EqualTo(new[] { "user" }));
        Assert.That(scores["user"], Does.Contain("331"));
        Assert.That(countries!.Keys, Is.EqualTo(new[] { "../kr" }), "no name leads out of the folder");
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Only the case without an error may allow requests. Questions itself reports that ads can be
    /// requested, so a false has to come from the failed update or form.
    /// </summary>
    [TestCase(null, null, true)]
    [TestCase("no form", null, false)]
    [TestCase(null, "closed", false)]
    public void breaksNeedAnAnswerToEveryQuestion(string? updateError, string? formError, bool expected)
    {
        UmpUtility.platform = new Questions(updateError, formError);
        try
        {
            bool? canRequest = null;
            UmpUtility.Init(answer => canRequest = answer);
            // No run() is needed: Questions answers within the call.
            Assert.That(canRequest, Is.EqualTo(expected));
        }
        finally
        {
            // The platform is static and would reach later tests, so it is replaced even when the
            // assertion fails.
            UmpUtility.platform = new LocalConsent();
        }
    }

    /// <summary>A new list is news once, also in the next run.</summary>
    [Test]
    public void aChangedListOfGamesIsNewsOnce()
    {
        // Evaluated from left to right: version 1 is new, then known, and version 2 is new again.
        Assert.That((isNews(1), isNews(1), isNews(2)), Is.EqualTo((true, false, true)));
        var unreadable = m_game.add<CrossAppManager>();
        Assert.That(unreadable.SetRawJson("{ no list"), Is.False);

        bool isNews(int version)
        {
            // Uses a new manager for each call, so the version seen last has to be remembered
            // outside the manager.
            var manager = m_game.add<CrossAppManager>();
            manager.buildType = CrossAppManager.BuildType.NetworkTest;
            manager.SetRawJson(describeList(version));
            bool? isThere = null;
            manager.RequestAppData(answer => isThere = answer);
            Assert.That(isThere, Is.True);
            return manager.isNewVersion;
        }
    }

    /// <summary>
    /// With two dollar signs, single braces are plain text and double ones insert a value: version
    /// 2 gives { "ver": 2 }.
    /// </summary>
    private static string describeList(int version) => $$"""{ "ver": {{version}} }""";

    /// <summary>
    /// Null means that the success callback never came; a refusal isn't reported, as no failure
    /// callback is passed.
    /// </summary>
    private static OnlineItem? buy(PurchaseItem item)
    {
        OnlineItem? bought = null;
        Online.PurchaseItem(item, granted => bought = granted[0], null);
        run();
        return bought;
    }

    private static void run()
    {
        // Thirty frames of a sixtieth make half a second, time for a pending answer to arrive.
        for (int frame = 0; frame < 30; frame++)
            World.Current.Step(1f / 60f);
    }

    /// <summary>
    /// Answers both questions at once with the given errors, where null stands for success.
    /// </summary>
    private sealed class Questions(string? updateError, string? formError) : IConsentPlatform
    {
        public eConsentStatus status => eConsentStatus.Required;

        public bool canRequestAds => true;

        public bool isPrivacyOptionRequired => true;

        public void update(string testDeviceId, Action<string?> done) => done(updateError);

        public void showFormIfRequired(Action<string?> done) => done(formError);

        public void showPrivacyOptions(Action<string?> done) => done(null);

        public void reset()
        {
        }
    }
}
