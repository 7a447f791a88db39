/*
 * Checks what signing in leaves behind in PlayFabHelper: leagues, name, picture, push registration
 * and the times of a season. The service is played by LocalLeagueBackend or by one of the nested
 * classes, which a test puts in before it calls login(). Answers arrive only while the world is
 * stepped, so login() and the tests call run() after a request and read the result afterwards.
 */
using System.Globalization;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Leagues;
using Fernhoof.Online;

namespace Fernhoof.Tests;

public class LeagueLoginTests
{
    private RulesGame m_game = null!;

    private static PlayFabHelper Online => PlayFabHelper.Instance;

    [SetUp]
    public void start() => m_game = new RulesGame();

    [TearDown]
    public void end() => m_game.Dispose();

    [Test]
    public void aPlayerWhoIsShutOutHasNoLeagues()
    {
        Online.backend = new Banning();
        Assert.That(login(), Is.False);
        // The account itself is signed in and has its id; only the leagues are withheld, although
        // login() answered false.
        Assert.That((Online.IsLoggedOnPlayFab, Online.PlayFabUserId, Online.leagueList.Count), Is.EqualTo((true, LocalLeagueBackend.PlayerId, 0)));
    }

    [Test]
    public void withoutAScheduleThePlayerIsSignedInAllTheSame()
    {
        Online.backend = new WithoutSchedule();
        Assert.That(login(), Is.True);
        Assert.That(Online.leagueList, Is.Empty);
    }

    [Test]
    public void signingInAgainListsEachLeagueOnce()
    {
        login();
        // Uses the same helper again, so a list that was not emptied first would read 1, 2, 3, 1,
        // 2, 3.
        login();
        Assert.That(Online.leagueList.ConvertAll(league => league.l), Is.EqualTo(new[] { 1, 2, 3 }));
    }

    /// <summary>A picture from the web changes with the player's profile; one that he chose in the game does not.</summary>
    [TestCase("https://example.org/old.png", "https://example.org/new.png")]
    [TestCase("avatar_02", "avatar_02")]
    public void thePlayersPictureSurvivesTheNextStart(string picture, string expected)
    {
        m_game.add<SocialHelper>().service = new OnePlayer();
        login();
        // Replaces the picture that the first sign-in brought. At the next one "old.png" gives way
        // to the "new.png" of OnePlayer, while "avatar_02" stays; the third sign-in shows that the
        // result holds.
        Online.UpdatePlayFabAvatarUrl(picture);
        run();
        login();
        run();
        login();
        Assert.That((Online.myAvatarUrl, Online.FacebookUserName), Is.EqualTo((expected, "Kim")));
    }

    [Test]
    public void aTakenNameGetsANumber()
    {
        login();
        Online.UpdatePlayFabDisplayUserName("Maple_Moe");
        run();
        // Asks for exactly four digits after the full name, such as Maple_Moe0042.
        Assert.That(Online.FacebookUserName, Does.Match(@"^Maple_Moe\d{4}$"));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void messagesComeOnceTokenAndAccountAreKnown(bool isTokenFirst)
    {
        var backend = new WithoutSchedule();
        var push = new Push();
        Online.backend = backend;
        // Has to come before receive(), because a token that is raised while nobody listens is
        // lost.
        Online.initialize(push);
        if (isTokenFirst)
            push.receive("device");
        login();
        if (!isTokenFirst)
            push.receive("device");
        run();
        // The list keeps repeated calls too, so this also fails if the device is registered twice.
        Assert.That(backend.devices, Is.EqualTo(new[] { "device" }));
    }

    /// <summary>
    /// The region is not simply cut off: ko-KR becomes ko, but zh-CN becomes en although zh alone
    /// is kept. A language without a code of its own, as in sw-KE, falls back to en.
    /// </summary>
    [TestCase("zh", "zh")]
    [TestCase("zh-CN", "en")]
    [TestCase("nb-NO", "no")]
    [TestCase("ko-KR", "ko")]
    [TestCase("sw-KE", "en")]
    public void theServiceWritesInThePlayersLanguage(string culture, string code) =>
        Assert.That(PlayFabHelper.GetLocalCode(new CultureInfo(culture)), Is.EqualTo(code));

    /// <summary>Monday is the last day of a season; its last hour belongs to nobody.</summary>
    [Test]
    public void aLeagueClosesForAnHourBetweenSeasons()
    {
        m_game.clock.Advance(TimeSpan.FromHours(14.5));
        login();
        var league = Online.findLeagueData(eLeague.League1)!;
        int lastSeason = league.v;
        // The moment expected here is the coming midnight, when the closed hour ends.
        Assert.That((league.o, Online.convertTimeForMurvex(league.t)), Is.EqualTo((0, KnownMorning.Start.Date.AddDays(1))));

        m_game.clock.Advance(TimeSpan.FromHours(1));
        bool? isRead = null;
        // The test goes on reading the entry it found before, so this call has to update that
        // entry and not put another in its place.
        Online.isLeagueOpen(eLeague.League1, 0.5f, answer => isRead = answer);
        run();
        Assert.That((isRead, league.o, league.v), Is.EqualTo(((bool?)true, 1, lastSeason)));
        // Four days after the first midnight, less the closed hour: 23:00 on the third day after
        // the start.
        Assert.That(Online.convertTimeForMurvex(league.t), Is.EqualTo(KnownMorning.Start.Date.AddDays(4).AddHours(-1)));
    }

    [Test]
    public void aNewSeasonBeginsWithoutOldNews()
    {
        login();
        Online.compareRankList(eLeague.League1, [new PlayerLeaderboardEntry { PlayFabId = "rival" }]);
        // Proves that there is news before the season changes; without it the last check would
        // pass even if nothing had ever been noted.
        Assert.That(Online.castCheck());
        m_game.clock.Advance(TimeSpan.FromDays(3));
        login();
        Assert.That(Online.castCheck(), Is.False);
    }

    /// <summary>
    /// Returns the answer of one sign-in and fails unless exactly one came within the half second
    /// that run() covers.
    /// </summary>
    private static bool login()
    {
        var answers = new List<bool>();
        Online.LoginWithGoogle("code", answers.Add);
        run();
        Assert.That(answers, Has.Count.EqualTo(1));
        return answers[0];
    }

    private static void run()
    {
        for (int frame = 0; frame < 30; frame++)
            World.Current.Step(1f / 60f);
    }

    /// <summary>
    /// Naming ILeagueBackend again lets this class take over a single method of the interface;
    /// calls to the others still reach the base class. WithoutSchedule works the same way.
    /// </summary>
    private sealed class Banning : LocalLeagueBackend, ILeagueBackend
    {
        /// <summary>
        /// The ban ended a year before the known morning, and the test still expects no leagues, so
        /// a date that has passed counts too.
        /// </summary>
        void ILeagueBackend.getPlayerProfile(string playerId, Action<Reply<AccountProfile>> done) =>
            done(new AccountProfile { BannedUntil = KnownMorning.Start.AddYears(-1) });
    }

    private sealed class WithoutSchedule : LocalLeagueBackend, ILeagueBackend
    {
        public List<string> devices { get; } = [];

        void ILeagueBackend.getTitleData(IReadOnlyList<string>? keys, Action<Reply<Dictionary<string, string>>> done) =>
            done(new PlayFabError(ePlayFabError.Unknown, "Out of order"));

        void ILeagueBackend.registerForPush(string deviceToken, string confirmation, Action<PlayFabError?> done)
        {
            devices.Add(deviceToken);
            // Null stands for success, since the callback takes an error.
            done(null);
        }
    }

    private sealed class Push : IPushMessages
    {
        public event Action<string>? TokenReceived;

        /// <summary>
        /// The interface demands this event, but it is not raised here, so subscribers are not
        /// kept.
        /// </summary>
        public event Action<PushMessage>? MessageReceived
        {
            add { }
            remove { }
        }

        public void receive(string token) => TokenReceived?.Invoke(token);
    }
}
