/*
 * Drives the league window in a headless farm visit, with a signed-in player and a clock that the
 * tests move by hand. The main road runs through openLeague, enterRace, settleRace and goHome;
 * then the labels, tickets, gems and badge are read back. No race is ridden: its result is sent to
 * the server directly. The other tests cover the change of seasons, buying and making tickets, the
 * race against the best, and the news line. Window, league and ticket are looked up at each use,
 * so they stay current after a reload.
 */
using System.Globalization;
using Engine.Canvas.Graphics;
using Engine.Input;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A player enters a league from the farm, races, climbs the board, and is paid when the season is over.</summary>
public class LeagueRoadTests
{
    private FarmVisit m_farm = null!;

    /// <summary>
    /// Null while the window is closed, which is what waitForLeague polls for.
    /// </summary>
    private static UILeagueWindow? window => GameUIHelper.getInstance().getWindow<UILeagueWindow>(nameof(eResource.UILeagueWindow));

    private static LocalLeague league => ItemHelper.instance.getItems((int)eItem.League).OfType<LocalLeague>().First(static entry => entry.leagueType == (int)eLeague.League1);

    /// <summary>
    /// Inactive objects are searched too: the badge is hidden while no prize waits, and First would
    /// then throw instead of letting a test see that it is off.
    /// </summary>
    private UILeagueNotification badge => m_farm.host.World.FindComponents<UILeagueNotification>(includeInactive: true).First(static badge => badge.m_league == eLeague.Total);

    private static LocalBaseItem ticket => ItemHelper.instance.getItem((int)eItem.LeagueTicket, (int)eLeague.League1)!;

    private static long gems => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);

    [SetUp]
    public void visit()
    {
        m_farm = new FarmVisit();
        SocialHelper.instance.initialize();
        bool isIn = false;
        // The answer comes through a callback while frames run, so the result is kept in a local
        // and waited for.
        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: false, (isSuccess, _) => isIn = isSuccess);
        Assert.That(m_farm.host.RunUntil(() => isIn, 5f));
    }

    [TearDown]
    public void leave() => m_farm.Dispose();

    [TestCase(false)]
    [TestCase(true, Description = "the game stays open until the season is over")]
    public void aRaceMovesThePlayerUpAndTheSeasonPaysForIt(bool isLeftOpen)
    {
        m_farm.server.requestLogin();
        openLeague();
        Assert.That(read("Me", "Position"), Is.EqualTo("--"));
        // With two tickets, the one that remains after entering proves that exactly one was spent.
        ticket.count = 2;
        string[] rivals = enterRace();
        Assert.That(rivals, Has.Length.GreaterThanOrEqualTo(3), "the player's neighbours on the board come to the race");
        Assert.That(ticket.count, Is.EqualTo(1));

        // The score expected on the board is the gold that the race pays. It is compared as text
        // with the current culture's group separators, so 12000 would read "12,000" in English.
        int gold = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, league.raceId)!.rewardGold;
        settleRace(ranking: 1);
        goHome();
        Assert.That(read("Me", "Score"), Is.EqualTo(gold.ToString("N0", CultureInfo.CurrentCulture)));
        Assert.That(read("Me", "Position"), Is.Not.EqualTo("--"));

        Assert.That(badge.isActive(), Is.False);
        if (isLeftOpen)
            window!.onClose();
        // Three days carry the clock past the end of the season. A game left open has to notice
        // this by itself, while the other case signs in and enters the farm anew.
        m_farm.clock.Advance(TimeSpan.FromDays(3));
        if (!isLeftOpen)
            signInAgain();
        putGiftsAway();
        Assert.That(badge.isActive(), "the prize calls him");
        openLeague();
        Assert.That(league.receive, Is.EqualTo((int)LocalLeague.eReceiveReward.Reward));
        // Gems and prize are read before the claim, because claiming puts the player's position
        // back to "--" and the prize could not be worked out from it afterwards.
        long before = gems;
        // The stored ranking counts from 0 and the prize rows from 1, so ranking 0 looks up the
        // prize for place 1.
        int prize = GameTableHelper.instance.getTable<LeagueRewardTable>(eTable.LeagueRewardTable).findPrizeRow(league.id, league.ranking + 1)!.rewardCount;
        m_farm.click("Claim");
        Assert.That(gems - before, Is.EqualTo(prize));
        Assert.That(read("Me", "Position"), Is.EqualTo("--"), "a new season begins for everybody");
        Assert.That(badge.isActive(), Is.False);
    }

    /// <summary>The runner's training has just ended, and what it brought is shown on the farm.</summary>
    [Test]
    public void aSceneOnTheWayToALeagueLeadsBackToItsStart()
    {
        openLeague();
        m_farm.click("Entrance");
        Assert.That(m_farm.host.RunUntil(isAtStart, 20f));
        // The cut scene is set by hand, so no training has to run first.
        FarmHorseController.getInstance().setCutScene(ItemHelper.instance.getMyHorseAll()[0].uuid, eCutScene.Cut_TrainDone, new LocalTraining(eTraining.Speed, 2));
        Assert.That(m_farm.host.RunUntil(() => m_farm.host.CanTouch("Skip"), 10f));
        m_farm.click("Skip", 2f);
        // The back key leaves what the cut scene opened; the race start, not the bare farm, must
        // then appear again.
        m_farm.host.Key(Key.Escape);
        Assert.That(m_farm.host.RunUntil(isAtStart, 10f));

        static bool isAtStart() => GameUIHelper.getInstance().isExistWindow(eResource.UIRaceStartWindow);
    }

    /// <summary>From a window that hides the farm's bar, while the seasons have changed.</summary>
    [Test]
    public void allLeaguesAreFoundOpenInANewSeason()
    {
        openLeague();
        window!.onClose();
        m_farm.host.Run(1f);
        m_farm.clock.Advance(TimeSpan.FromDays(3));
        m_farm.host.Run(5f);
        GameMsgHelper.post(new setEnableBottomUI(false));
        // With the bottom bar hidden there is no League button to click, so the league is asked
        // for by message.
        GameMsgHelper.post(new GotoLeague(0, (int)eLeague.League1));
        waitForLeague();
        m_farm.host.Run(3f);

        Assert.That(UIScene.instance()!.isBlocked, Is.False);
        LocalLeague[] leagues = [.. ItemHelper.instance.getItems((int)eItem.League).OfType<LocalLeague>()];
        // All holds for an empty list as well, so Not.Empty makes sure that at least one league is
        // open.
        Assert.That(leagues.Where(static entry => entry.open == 1).Select(static entry => entry.itemEvent), Is.Not.Empty.And.All.EqualTo(eItemEvent.Opening));
    }

    [Test]
    public void whoHasNoTicketIsOfferedExactlyOne()
    {
        openLeague();
        ticket.count = 0;
        // Ten gems pay for exactly one ticket: the test ends with one ticket and no gems.
        ItemHelper.instance.getCurrencyItem(eCurrency.Gem)!.count = 10;
        m_farm.click("Entrance");
        // Without a ticket, "Entrance" must raise a question instead of opening the race start;
        // "Ok" then leads to the window where "Buy" is clicked.
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIRaceStartWindow), Is.False);
        m_farm.click("Ok");
        m_farm.click("Buy");

        Assert.That((ticket.count, gems), Is.EqualTo((1, 0)));
        Assert.That(read("Tickets", "Count"), Is.EqualTo("1/5"));
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIItemBuyWindow), Is.False);
    }

    [TestCase(10, false)]
    [TestCase(1, true, Description = "the season ends while the player looks on")]
    public void betweenTwoSeasonsNobodyRaces(int minutes, bool isWatched)
    {
        openLeague();
        if (!isWatched)
            window!.onClose();
        // The clock is set relative to the league's own time data, so the test does not depend on
        // the day it runs: 10 minutes past it with the window closed, or 1 minute past it with the
        // window open.
        m_farm.clock.Set(PlayFabHelper.Instance.convertTimeForMurvex(PlayFabHelper.Instance.findLeagueData(eLeague.League1)!.t).AddMinutes(minutes));
        // An open window gets 75 seconds to notice the end by itself; a closed one is simply
        // opened again.
        if (isWatched)
            m_farm.host.Run(75f);
        else
            openLeague();
        m_farm.click("NoEntrance");
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIRaceStartWindow), Is.False);
        Assert.That(window!.Owner.GetComponentsInChildren<UILeaderboardScrollItem>(), Is.Empty);

        // The pattern accepts times that begin with 00:10 up to 00:59.
        Assert.That(read("Remain", "Time"), Does.Match("^00:[1-5]"), "it tells when the next one begins");
        // One more hour passes the end of the pause, and the open window must offer the entrance
        // without being reopened.
        m_farm.clock.Advance(TimeSpan.FromHours(1));
        m_farm.host.Run(10f);
        Assert.That((window is not null, m_farm.host.CanTouch("Entrance")), Is.EqualTo((true, true)), "and then it is open");
    }

    [Test]
    public void theWaitForEachNextTicketIsShown()
    {
        openLeague();
        ticket.count = 0;
        UIItemTicketMakerProfile maker = window!.Owner.GetComponentInChildren<UIItemTicketMakerProfile>()!;
        for (int made = 1; made < 4; made++)
        {
            // The waiting time is looked up in every round, because each ticket made starts a new
            // wait. The clock goes one second past it, and the frames that follow let the game
            // hand the ticket out. After the first round the count is 1 and the wait still shows,
            // since the pile holds 5.
            m_farm.clock.Set(new DateTime(GameCoolTimeHelper.getInstance().findCoolTime(maker.itemUuid, (int)eItemEvent.Opening)!.coolTime).AddSeconds(1));
            m_farm.host.Run(70f);
            Assert.That((ticket.count, maker.Owner.Find("Wait")!.ActiveSelf), Is.EqualTo((made, true)));
        }

        ticket.count = 5;
        // The count was changed behind the window's back, so it has to be told to read it again.
        window.refresh();
        Assert.That(maker.Owner.Find("Wait")!.ActiveSelf, Is.False, "the shop has filled the pile: no other ticket is made");
    }

    /// <summary>The window that sells tickets opens in the moment in which the next one is made for nothing.</summary>
    [Test]
    public void aTicketThatHasJustBeenMadeIsCounted()
    {
        openLeague();
        ticket.count = 0;
        string maker = window!.Owner.GetComponentInChildren<UIItemTicketMakerProfile>()!.itemUuid;
        // Only a hundredth of a second past the due time, so the ticket is ready but the game has
        // hardly had a frame to count it before the shop is opened.
        m_farm.clock.Set(new DateTime(GameCoolTimeHelper.getInstance().findCoolTime(maker, (int)eItemEvent.Opening)!.coolTime).AddSeconds(0.01));
        m_farm.click("BuyTicket", 2f);
        string?[] shown = [.. GameUIHelper.getInstance().getWindow<UIItemBuyWindow>(nameof(eResource.UIItemBuyWindow))!.Owner.Find("Panel/Held")!.GetComponentsInChildren<Label>().Select(static label => label.Text)];
        // Two labels are needed: the new ticket as "1/5", and a running time such as "09:59" for
        // the one after it. The labels found are printed if the check fails.
        Assert.That(shown, Has.Member("1/5").And.Some.Match("^[0-9][0-9]:[0-9][0-9]"), string.Join(" ", shown));
    }

    [Test]
    public void theBestOfTheLeagueAreMetWithoutATicket()
    {
        LocalMyHorse champion = sendToTheBest();
        m_farm.click("Manual");

        Assert.That(SceneHelper.instance.loadData, Is.InstanceOf<RaceSceneData>());
        var race = (RaceSceneData)SceneHelper.instance.loadData!;
        // The race is an ordinary league race in its mode and differs by its cheer mode; twelve
        // horses take part, and Single below demands that exactly one is the player's.
        Assert.That((race.raceMode, race.leagueCheerMode, race.horseDatas.Count), Is.EqualTo((eRaceMode.League, eRaceMode.LeagueCheer, 12)));
        RaceSceneData.AiHorseData mine = race.horseDatas.OfType<RaceSceneData.AiHorseData>().Single(static horse => horse.isMyHorse);
        Assert.That(mine.horseUuid, Is.EqualTo(champion.uuid));
        Assert.That(mine.aiHorse.equipItems, Is.Not.Empty, "nobody rides without a saddle, though gear helps nobody here");
        // The best meet in League3, so it is that league's ticket which must still be there.
        Assert.That(ItemHelper.instance.getItem((int)eItem.LeagueTicket, (int)eLeague.League3)!.count, Is.EqualTo(1));
    }

    /// <summary>From the last question a way leads to the shop, and from there to the stable.</summary>
    [Test]
    public void whoWasLentOutOnTheWayDoesNotMeetTheBest()
    {
        // The horse is lent out after "Go" and before "Manual", so the check made on the way in
        // has already passed. The last click has to check again and leave the start window in
        // front.
        sendToTheBest().itemEvent = eItemEvent.Rent;
        m_farm.click("Manual");
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UIRaceLeagueStartWindow));
    }

    [Test]
    public void nobodyPaysForTheTimeOfAHorseThatMayNotMeetTheBest()
    {
        // Here the horses are away before the way begins, so "Go" itself must be refused and no
        // further question may cover the start window.
        ItemHelper.instance.getMyHorseAll().ForEach(static horse => horse.itemEvent = eItemEvent.Rent);
        goToTheBest();
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UIRaceLeagueStartWindow));
    }

    /// <summary>More news than there are lines: some have to wait, and none is lost.</summary>
    [Test]
    public void newsRunOneAfterTheOther()
    {
        m_farm.host.Run(1f);
        string[] news = [.. Enumerable.Range(1, 8).Select(static number => $"News {number}")];
        // The callback is called directly, as if eight messages had arrived at once.
        foreach (string text in news)
            PlayFabHelper.Instance.m_cbNotice!(text);

        var seen = new List<string>();
        // Looks twice a second for one minute. A line stays for several looks, so its text is
        // collected many times.
        for (int i = 0; i < 120; i++)
        {
            m_farm.host.Run(0.5f);
            seen.AddRange(m_farm.host.World.FindComponents<UILeagueCastItem>().Select(static line => line.m_txtMsg.Text!));
        }

        // Distinct keeps the order of first sight, so this one comparison finds a lost message as
        // well as one shown out of turn.
        Assert.That(seen.Distinct().Where(news.Contains), Is.EqualTo(news));
        Assert.That(seen[^1], Is.Not.AnyOf(news), "then come tips again");
    }

    /// <summary>
    /// Finds a label by its own name and that of its direct parent: read("Me", "Score") is the
    /// Score under Me. Single throws if there is none or more than one, so a changed layout fails
    /// here instead of giving a wrong text.
    /// </summary>
    private static string? read(string part, string label) => window!.Owner.GetComponentsInChildren<Label>(includeInactive: true)
        .Single(text => text.Owner.Name == label && text.Owner.Parent?.Name == part).Text;

    /// <summary>
    /// Only opponents with an avatar address are counted, which sets players from the board apart
    /// from horses that merely fill the field.
    /// </summary>
    private static string[] names(RaceSceneData race) => [.. race.horseDatas.Where(static horse => !horse.isMyHorse && horse.avatarUrl.Length > 0).Select(static horse => horse.horseName)];

    /// <summary>Up to the last question before the race.</summary>
    private LocalMyHorse sendToTheBest()
    {
        // The second horse is raised to SS so that it may enter; it is returned so that a test can
        // recognise it in the race or change it before the last click.
        LocalMyHorse champion = ItemHelper.instance.getMyHorseAll()[1];
        champion.grade = eHorseGrade.SS;
        goToTheBest();
        return champion;
    }

    private void goToTheBest()
    {
        openLeague();
        m_farm.click("Honour");
        m_farm.click("HonourRace");
        Assert.That(m_farm.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIRaceLeagueStartWindow), 20f));
        m_farm.host.Run(1f);
        // Stops after "Go". The callers click "Manual" themselves, which lets them change
        // something in between.
        m_farm.click("Go");
    }

    private void openLeague()
    {
        Assert.That(m_farm.host.RunUntil(() => m_farm.host.CanTouch("League"), 10f));
        m_farm.click("League");
        waitForLeague();
    }

    private void waitForLeague()
    {
        Assert.That(m_farm.host.RunUntil(static () => window is not null, 10f), "the league opens");
        // The window exists before its contents have arrived, so it gets three seconds to fill.
        m_farm.host.Run(3f);
    }

    private string[] enterRace()
    {
        m_farm.click("Entrance");
        Assert.That(m_farm.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIRaceStartWindow), 20f), "the start is reached");
        m_farm.host.Run(1f);
        m_farm.click("Go");
        m_farm.click("Manual");
        // The load data is set when the race begins to load, so the field of horses can be read
        // without waiting for the race scene.
        Assert.That(m_farm.host.RunUntil(static () => SceneHelper.instance.loadData is RaceSceneData, 10f), "the race is loaded");
        return names((RaceSceneData)SceneHelper.instance.loadData!);
    }

    /// <summary>
    /// Sends the result that a finished race would send, with the player's first horse, and returns
    /// once the server has answered.
    /// </summary>
    private void settleRace(int ranking)
    {
        bool isSettled = false;
        var result = new C2S_ReceiveRaceResultReward { raceId = league.raceId, myHorseRanking = ranking, horseUuid = ItemHelper.instance.getMyHorseAll()[0].uuid, eMode = eRaceMode.League };
        m_farm.server.requestCallback<S2C_ReceiveRaceResultReward>(result, _ => isSettled = true);
        Assert.That(m_farm.host.RunUntil(() => isSettled, 5f));
    }

    /// <summary>As after the rewards of a league race.</summary>
    private void goHome()
    {
        // The farm is loaded with the league as its destination, so the window opens by itself and
        // waitForLeague is enough; no button is clicked.
        m_farm.server.requestGetPlayFarmAndLoadFarmScene(eResource.None, eScene.League, eShopCategory.Horse,
            new GameCutSceneHelper.cutSceneData { m_raceId = league.raceId, m_worldId = (int)eLeague.League1 });
        waitForLeague();
    }

    private void signInAgain()
    {
        bool isIn = false;
        // The farm is entered only after the login has been answered, so it is built from the
        // state after the login.
        m_farm.server.requestCallback<S2C_LeagueLogin>(new C2S_LeagueLogin { mediaType = eSocialMedia.Google }, _ => isIn = true);
        Assert.That(m_farm.host.RunUntil(() => isIn, 5f));
        m_farm.enter();
    }

    /// <summary>Those of the new day lie over the farm.</summary>
    private void putGiftsAway()
    {
        // The number of gift windows is not fixed. Each pass closes one and waits two seconds, so
        // that the next can come up before the loop asks again.
        for (m_farm.host.Run(3f); m_farm.host.CanTouch("Close"); m_farm.host.Run(2f))
            m_farm.click("Close");
    }
}
