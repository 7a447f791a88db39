/*
 * Tests how AdHelper picks, loads and shows ads, with two scripted ad kits in place of real ones.
 * start wires the kits to a fresh helper in a headless host; initialize hands it settings built as
 * JSON and waits for its one answer; show asks for a reward ad and waits for the results. The kits
 * mostly answer one frame after a call, so the host must run before anything can be checked. Tests
 * steer them through end, isEmpty, isSilent and empty, and read back what was loaded and shown.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Serialization;
using Fernhoof.Base;
using Fernhoof.Services;

namespace Fernhoof.Tests;

public class AdHelperTests
{
    /// <summary>
    /// Both serve as ad unit ids in the settings, so they turn up again in loads, shown and the
    /// reported earnings.
    /// </summary>
    private const string First = "first";
    private const string Second = "second";

    private HeadlessHost m_host = null!;
    private AdHelper m_ads = null!;
    private ScriptedAppLovin m_appLovin = null!;
    private ScriptedMobileAds m_mobileAds = null!;

    [SetUp]
    public void start()
    {
        // The host comes first because the kits schedule their answers on World.Current. The kits
        // are set before the owner joins the world, so the helper is never there without them.
        m_host = new HeadlessHost();
        var owner = new SceneObject("Ads");
        m_ads = owner.AddComponent<AdHelper>();
        m_ads.appLovin = m_appLovin = new ScriptedAppLovin();
        m_ads.mobileAds = m_mobileAds = new ScriptedMobileAds();
        m_host.World.Add(owner);
    }

    [TearDown]
    public void end()
    {
        // This setting lives in a shared instance. Resetting it here, which NUnit does even after
        // a failed test, keeps the next test online.
        DebugSettings.instance.services.isOffline = false;
        m_host.Dispose();
    }

    /// <summary>Whoever asks for an ad blocks the screen until the answer.</summary>
    [TestCase(eAppLovinEvent.Hidden, eAdResult.Closed, true)]
    [TestCase(eAppLovinEvent.DisplayFailed, eAdResult.Fail, false)]
    [TestCase(null, eAdResult.Fail, false, TestName = "an ad that never reports its end")]
    public void everyShowEndsOnce(eAppLovinEvent? end, eAdResult result, bool isSuccess)
    {
        initialize(eAdNetwork.AppLovin);
        // With null the kit reports nothing after show, so the answer has to come from AdHelper's
        // own time limit, for which the wait below leaves 200 seconds.
        m_appLovin.end = end;
        // The second round shows that the first left nothing behind that would block or answer a
        // later show.
        for (int show = 0; show < 2; show++)
        {
            var answers = new List<AdResults>();
            m_ads.show(eAdFormat.Reward, answers.Add);
            Assert.That(answers, Is.Empty, "not inside the call");
            // Asked while the first ad is still open: this caller gets empty results, and the
            // first caller's answer must not be disturbed.
            m_ads.show(eAdFormat.Reward, second => Assert.That(second.isEmpty));

            m_host.RunUntil(() => answers.Count > 0, 200f);
            // Gives a second answer time to arrive, so that the count of one means once and not
            // merely once so far.
            m_host.Run(1f);
            Assert.That(answers, Has.Count.EqualTo(1));
            Assert.That((answers[0].isContain(result), answers[0].isSuccess), Is.EqualTo((true, isSuccess)));
            Assert.That(m_ads.isShowing, Is.False);
        }
    }

    [Test]
    public void networksTakeTurns()
    {
        initialize(eAdNetwork.AdMob, eAdNetwork.AdMob);
        show();
        show();
        // The kit looks at this set when load is called, so the ad already loaded for First is
        // still shown in the third round. The load after it fails, and from then on Second answers
        // alone: First, Second, First, Second, Second.
        m_mobileAds.empty.Add(First);
        show();
        show();
        show();
        Assert.That(m_mobileAds.shown, Is.EqualTo(new[] { First, Second, First, Second, Second }));
    }

    [Test]
    public void withoutAnyAdEachNetworkIsAskedOnceAndTheTurnStays()
    {
        // Filled before initialize, since the first loads already happen there and would otherwise
        // succeed.
        m_mobileAds.empty.UnionWith([First, Second]);
        initialize(eAdNetwork.AdMob, eAdNetwork.AdMob);
        Assert.That(show().isContain(eAdResult.Exhausted));

        m_mobileAds.empty.Clear();
        show();
        // Two loads are the ones from initialize, one for each network. Neither show asked again,
        // although ads have been available since Clear.
        Assert.That(m_mobileAds.loads, Has.Count.EqualTo(2), "a failed load rests until it is forced");
        // Loads anew at once; the short run lets the answers arrive, which come a frame later.
        // That First is shown next proves that the fruitless shows did not pass the turn on.
        m_ads.forceRequest(eAdFormat.Reward);
        m_host.Run(0.1f);
        show();
        Assert.That(m_mobileAds.shown, Is.EqualTo(new[] { First }));
    }

    [Test]
    public void offlineNothingIsShown()
    {
        initialize(eAdNetwork.AppLovin);
        // Switched on after initialize, so an ad is loaded and the setting is the one thing that
        // stops it.
        DebugSettings.instance.services.isOffline = true;
        Assert.That(show().isContain(eAdResult.InternetNotRechable));
    }

    /// <summary>The next ad may fail to load while the player still watches this one.</summary>
    [Test]
    public void aFailedLoadDoesNotEndAShow()
    {
        // end stays null here, so the kit reports nothing after show by itself and the test
        // decides which event comes when.
        initialize(eAdNetwork.AppLovin);
        AdResults? results = null;
        m_ads.show(eAdFormat.Reward, found => results = found);
        m_appLovin.raise(eAppLovinEvent.LoadFailed);
        m_host.Run(1f);
        Assert.That(results, Is.Null);

        m_appLovin.raise(eAppLovinEvent.Hidden);
        m_host.Run(0.1f);
        // Fail stays among the results next to the success, so a single Fail entry must not be
        // read as a failed show; isSuccess decides.
        Assert.That((results!.isSuccess, results.isContain(eAdResult.Fail)), Is.EqualTo((true, true)));
    }

    [Test]
    public void failedLoadsAreTriedAgainMoreAndMoreSlowly()
    {
        // Set before initialize, so that the very first load fails and starts the series of waits.
        m_appLovin.isEmpty = true;
        initialize(eAdNetwork.AppLovin);
        var waits = new List<int>();
        for (int i = 0; i < 7; i++)
        {
            // Each round measures from one load to the next in unscaled time; the limit of 70
            // seconds lies just above the longest wait. Rounding absorbs the frames and the tenth
            // of a second that initialize runs on, which makes the first wait a little under two.
            int loads = m_appLovin.loads;
            double start = m_host.World.Time.UnscaledElapsed;
            m_host.RunUntil(() => m_appLovin.loads > loads, 70f);
            waits.Add((int)Math.Round(m_host.World.Time.UnscaledElapsed - start));
        }

        // The wait doubles from 2 seconds and stays at 64, so the seventh equals the sixth.
        Assert.That(waits, Is.EqualTo(new[] { 2, 4, 8, 16, 32, 64, 64 }));
    }

    [Test]
    public void whatAnAdEarnsIsCounted()
    {
        // Set before the show and taken out afterwards, because the sink is static and would go on
        // collecting in other tests.
        var sink = new ListSink();
        FirebaseAnalytics.sink = sink;
        initialize(eAdNetwork.AdMob);
        show();
        FirebaseAnalytics.sink = null;
        // The figures come from the AdRevenue that the scripted Ad raises, the unit id from First
        // and the network from adapterName. A single entry also shows that closing the ad reports
        // no earnings of its own.
        Assert.That(sink.events, Is.EqualTo(new[] { "paid_ad_impression valuemicros=1500 currency=EUR precision=2 adunitid=first network=Adapter" }));
    }

    [Test]
    public void aSilentKitDoesNotHoldUpTheGame()
    {
        // The kit never raises initialized, so AdHelper has to answer by itself within the 11
        // seconds that initialize waits.
        m_appLovin.isSilent = true;
        initialize(eAdNetwork.AppLovin);
        Assert.That(m_ads.isLoaded(eAdFormat.Reward), Is.False);
        Assert.That(show().isContain(eAdResult.Exhausted));
    }

    /// <summary>The first network gets the first id, and so on. Ids that testers see must never earn money.</summary>
    private void initialize(params eAdNetwork[] networks)
    {
        // Each entry begins with a comma because it follows the disabled one in m_ads, which must
        // not take a turn. Zip stops at the shorter list, so at most two networks get an id.
        // "paid" would turn up in the kits if the production ids were used despite m_isTestId.
        string ads = string.Concat(networks.Zip([First, Second], static (type, id) => $$"""
            , { "isEnable": true, "type": {{(int)type}},
                "devices": [{ "deviceType": 0, "test": { "rewardId": "{{id}}" }, "production": { "rewardId": "paid" } }] }
            """));
        var settings = RecordSerializer.FromJson<BaseAdSettings>($$"""
            { "m_isTestId": true, "m_ads": [{ "isEnable": false, "type": 2 } {{ads}}] }
            """)!;
        // Counted rather than flagged: the short run after the first answer would reveal a second
        // one.
        int answers = 0;
        m_ads.initialize(settings, () => answers++);
        Assert.That(m_host.RunUntil(() => answers > 0, 11f));
        m_host.Run(0.1f);
        Assert.That(answers, Is.EqualTo(1));
    }

    /// <summary>
    /// Goes on for a tenth of a second after the answer, so the next load can finish before the
    /// following show.
    /// </summary>
    private AdResults show()
    {
        AdResults? results = null;
        m_ads.show(eAdFormat.Reward, found => results = found);
        Assert.That(m_host.RunUntil(() => results is not null, 1f));
        m_host.Run(0.1f);
        return results!;
    }

    /// <summary>
    /// Answers through events on the next frame, never inside the call. raise is the exception: it
    /// fires at once, so tests can bring in an event at a moment of their choice.
    /// </summary>
    private sealed class ScriptedAppLovin : IAppLovinSdk
    {
        public event Action? initialized;
        public event Action<AppLovinEvent>? happened;

        /// <summary>
        /// The event that follows a show; null leaves the show without any end.
        /// </summary>
        public eAppLovinEvent? end { get; set; }
        public bool isEmpty { get; set; }
        public bool isSilent { get; set; }
        public int loads { get; private set; }

        public void initialize(string sdkKey)
        {
            if (!isSilent)
                World.Current.NextFrame(() => initialized?.Invoke());
        }

        /// <summary>
        /// Counts the load at the call but reads isEmpty a frame later, so a change made in between
        /// still affects the answer.
        /// </summary>
        public void load(eAdFormat format, string unitId)
        {
            loads++;
            World.Current.NextFrame(() => raise(isEmpty ? eAppLovinEvent.LoadFailed : eAppLovinEvent.Loaded));
        }

        public bool isReady(eAdFormat format, string unitId) => !isEmpty;

        public void show(eAdFormat format, string unitId)
        {
            if (end is { } what)
                World.Current.NextFrame(() => raise(what));
        }

        public void showMediationDebugger() { }

        public void raise(eAppLovinEvent what) => happened?.Invoke(new AppLovinEvent(eAdFormat.Reward, what));
    }

    private sealed class ScriptedMobileAds : IMobileAds
    {
        public HashSet<string> empty { get; } = [];
        public List<string> loads { get; } = [];
        public List<string> shown { get; } = [];

        public void initialize(Action done) => World.Current.NextFrame(done);

        public void setRequestConfiguration(AdRequestConfiguration configuration) { }

        public void load(eAdFormat format, string unitId, Action<IMobileAd?, string?> done)
        {
            loads.Add(unitId);
            // Decided at the call and not when the answer is given, so a later change of empty
            // leaves loads under way and ads already loaded untouched.
            bool isEmpty = empty.Contains(unitId);
            World.Current.NextFrame(() => done(isEmpty ? null : new Ad(() => shown.Add(unitId)), isEmpty ? "No fill" : null));
        }

        private sealed class Ad(Action shown) : IMobileAd
        {
            public event Action<MobileAdEvent>? happened;

            public string adapterName => "Adapter";

            public bool canShow() => true;

            /// <summary>
            /// Notes the id and raises Paid inside the call, but Closed a frame later, so earnings
            /// reach the listener before the show is over. rewarded is not called.
            /// </summary>
            public void show(Action<string, double>? rewarded)
            {
                shown();
                happened?.Invoke(new MobileAdEvent(eMobileAdEvent.Paid, revenue: new AdRevenue(1500, "EUR", 2)));
                World.Current.NextFrame(() => happened?.Invoke(new MobileAdEvent(eMobileAdEvent.Closed)));
            }

            public void destroy() { }
        }
    }
}
