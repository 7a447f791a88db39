/*
 * Checks the two ways the game learns of a newer version: from an IAppUpdates service, played by
 * Updates, and from a store page, served by the message handler Store. Both checkers get a
 * CoroutineHelper from createHost and answer through a callback. The store address and
 * Download.Client are shared by the whole process, so start and end set them up and put them back
 * around each test.
 */
using System.Net;
using Engine.Hosting;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Services;
using MurvexHelper;

namespace Fernhoof.Tests;

public class UpdateTests
{
    private KnownMorning m_morning = null!;
    private HeadlessHost m_host = null!;
    private HttpClient m_client = null!;

    [SetUp]
    public void start()
    {
        m_morning = new KnownMorning();
        m_host = new HeadlessHost();
        m_client = Download.Client;
        GameSettings.instance.versionCheck.storeHost = "https://store.example";
    }

    [TearDown]
    public void end()
    {
        GameSettings.instance.versionCheck.storeHost = "";
        // The private check method leaves a client there that is already disposed.
        Download.Client = m_client;
        m_host.Dispose();
        m_morning.Dispose();
    }

    [Test]
    public void eachVersionIsOfferedOnce()
    {
        var updates = new Updates();
        var answers = new List<bool>();
        // A new helper is made each round, so what was seen must be remembered outside it. Code 57
        // is offered, then known; 58 is offered; 59 comes first with the old version 0.1 and is
        // remembered all the same, so 99.2 under the same code is not offered.
        foreach (var (code, version) in new[] { (57, "99.0"), (57, "99.0"), (58, "99.1"), (59, "0.1"), (59, "99.2") })
        {
            updates.newest = new AppUpdate { versionCode = code, version = version };
            new AndroidAppUpdateHelper(updates).check(createHost(), answers.Add);
        }

        Assert.That(answers, Is.EqualTo(new[] { true, false, true, false, false }), "59 was seen when it was no update");
    }

    [Test]
    public void theStorePageIsReadUntilThePlayerKnows()
    {
        string page = $"<div>Current Version</div><span class=\"htlgb\"><div class=\"x\"><span class=\"htlgb\">99.1.0</span></div></span>{new string(' ', 99)}";
        Assert.That(check(page), Is.EqualTo((true, "99.1.0")));
        // The same page again: 99.1.0 was told by the call before.
        Assert.That(check(page), Is.EqualTo((false, (string?)null)));
        Assert.That(check(page.Replace("99.1.0", $" {AppInfo.Version} ", StringComparison.Ordinal)), Is.EqualTo((false, (string?)null)));
        Assert.That(check("<p>Closed today</p>"), Is.EqualTo((false, (string?)null)));
        Assert.That(check(null), Is.EqualTo((false, (string?)null)));
    }

    /// <summary>
    /// The answer stays null until the callback comes, which keeps "no update" apart from "no
    /// answer"; the latter fails after 4 seconds.
    /// </summary>
    private (bool needUpdate, string? version)? check(string? page)
    {
        using var client = Download.Client = new HttpClient(new Store(page));
        (bool, string?)? answer = null;
        new AndroidVersionChecker().check(createHost(), 1, 3f, (needUpdate, version) => answer = (needUpdate, version));
        Assert.That(m_host.RunUntil(() => answer is not null, 4f));
        return answer;
    }

    private CoroutineHelper createHost() => m_host.World.Add(new SceneObject("Start")).AddComponent<CoroutineHelper>();

    private sealed class Updates : IAppUpdates
    {
        public AppUpdate? newest { get; set; }

        public void find(Action<AppUpdate?> done) => done(newest);
    }

    private sealed class Store(string? page) : HttpMessageHandler
    {
        /// <summary>
        /// Without a page the request never completes by itself and ends only when its token is
        /// cancelled.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            page is null
                ? new TaskCompletionSource<HttpResponseMessage>().Task.WaitAsync(cancellationToken)
                : Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent(page) });
    }
}
