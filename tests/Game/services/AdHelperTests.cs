/*
 * Runs AdHelper against a scripted ad service inside a headless host. Each test first sets the
 * switches of ScriptedSdk, then calls initialize, then asks for ads and lets simulated time pass.
 * The script answers through the next frame of the world, so nothing arrives until the host runs.
 */
using Engine.Hosting;
using Engine.Objects;
using MurvexHelper;

namespace Fernhoof.Tests.Game.services;

public class AdHelperTests
{
    private HeadlessHost m_host = null!;
    private AdHelper m_ads = null!;
    private ScriptedSdk m_sdk = null!;

    [SetUp]
    public void start()
    {
        m_host = new HeadlessHost();
        m_sdk = new ScriptedSdk();
        var owner = new SceneObject("Ads");
        m_ads = owner.AddComponent<AdHelper>();
        m_ads.sdk = m_sdk;
        m_host.World.Add(owner);
    }

    [TearDown]
    public void end() => m_host.Dispose();

    /// <summary>Whoever asks for a break blocks the screen until the answer.</summary>
    [TestCase(eAdEvent.Hidden, eAdResult.Closed, true)]
    [TestCase(eAdEvent.DisplayFailed, eAdResult.Fail, false)]
    [TestCase(null, eAdResult.Fail, false, TestName = "a break that never reports its end")]
    public void everyShowEndsOnce(eAdEvent? end, eAdResult result, bool isSuccess)
    {
        initialize();
        m_sdk.end = end;
        // The second round fails if the first leaves the helper blocked.
        for (int show = 0; show < 2; show++)
        {
            var answers = new List<AdResults>();
            m_ads.show(eAdFormat.Reward, answers.Add);
            Assert.That(answers, Is.Empty, "not inside the call");
            // A request made while the first is still open is expected to get empty results and
            // must not add to the first one's answers.
            m_ads.show(eAdFormat.Reward, second => Assert.That(second.isEmpty));

            // With no end scripted, no event comes, so the helper itself has to give up within
            // these 200 simulated seconds.
            m_host.RunUntil(() => answers.Count > 0, 200f);
            // One more second gives a surplus answer time to arrive before the count.
            m_host.Run(1f);
            Assert.That(answers, Has.Count.EqualTo(1));
            Assert.That((answers[0].isContain(result), answers[0].isSuccess), Is.EqualTo((true, isSuccess)));
            Assert.That(m_ads.isShowing, Is.False);
        }
    }

    [Test]
    public void loadsAreTriedAgainMoreAndMoreSlowly()
    {
        m_sdk.isEmpty = true;
        initialize();
        AdResults? results = null;
        m_ads.show(eAdFormat.Reward, found => results = found);
        m_host.Run(0.1f);
        Assert.That(results!.isContain(eAdResult.Exhausted));

        // Counts only the retries from here on: 4 to 7 in 100 seconds means gaps of roughly 14 to
        // 25 seconds on average.
        m_sdk.loads = 0;
        m_host.Run(100f);
        Assert.That(m_sdk.loads, Is.InRange(4, 7));

        // Nobody asks for an ad again, so a retry of the helper's own has to find the load that
        // now succeeds.
        m_sdk.isEmpty = false;
        Assert.That(m_host.RunUntil(() => m_ads.isLoaded(eAdFormat.Reward), 100f));
    }

    [Test]
    public void aSilentServiceDoesNotHoldUpTheGame()
    {
        m_sdk.isSilent = true;
        initialize();
        Assert.That(m_ads.isLoaded(eAdFormat.Reward), Is.False);
    }

    private void initialize()
    {
        // A silent service never calls back, so readiness within 11 seconds must then come from
        // the helper.
        bool isReady = false;
        m_ads.initialize(AdSettings.instance, () => isReady = true);
        Assert.That(m_host.RunUntil(() => isReady, 11f));
        m_host.Run(0.1f);
    }

    private sealed class ScriptedSdk : IAdSdk
    {
        public event Action<string, eAdEvent>? Happened;

        public eAdEvent? end { get; set; }
        public bool isEmpty { get; set; }
        public bool isSilent { get; set; }
        public int loads { get; set; }

        public void initialize(string sdkKey, Action<bool> done)
        {
            if (!isSilent)
                World.Current.NextFrame(() => done(true));
        }

        public void load(eAdFormat format, string unitId)
        {
            // Other formats are answered too but stay out of the count.
            if (format == eAdFormat.Reward)
                loads++;
            World.Current.NextFrame(() => Happened?.Invoke(unitId, isEmpty ? eAdEvent.LoadFailed : eAdEvent.Loaded));
        }

        public bool isReady(string unitId) => !isEmpty;

        public void show(eAdFormat format, string unitId)
        {
            if (end is { } what)
                World.Current.NextFrame(() => Happened?.Invoke(unitId, what));
        }
    }
}
