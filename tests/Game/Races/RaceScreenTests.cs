/*
 * Plays races through the real screens, with keys, clicks and drags, and checks what the player
 * sees, hears and is paid. Each test builds its own RiddenRace, lets it run to a phase with reach,
 * and acts through its host, which also moves time on. The change callback prepares race data,
 * tables and saved values before the test goes on. State is read back from the windows, from
 * shared helpers such as RaceHorseHelper and SoundHelper, and from the local server's database.
 * Tests that end on the farm by way of the rewards share the method leave.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class RaceScreenTests
{
    /// <summary>
    /// Index 2 holds the player's horse, which runs as number 3. The extra speed is there to bring
    /// it in first, as the tests that expect the first prize need.
    /// </summary>
    private static readonly Action<RaceSceneData> s_winner = static data => ((RaceSceneData.AiHorseData)data.horseDatas[2]).aiHorse.stat.speed += 60f;

    // A ring needs two seconds from full size to nothing.
    [TestCase(0.4f, 0f, Description = "far too early")]
    [TestCase(1.12f, 2f, Description = "within the outer band")]
    [TestCase(1.28f, 4f, Description = "on the golden band")]
    [TestCase(1.4f, 2f, Description = "a little late")]
    public void aTapEarnsWhatTheRingShows(float seconds, float charge)
    {
        // The tap comes the given seconds after the race is set up: 1.28 is 64 percent of the
        // ring's two seconds, 1.12 is 56 and 1.4 is 70. The gauge is read 1.3 seconds after the
        // tap, so that the charge has time to arrive.
        using var race = new RiddenRace();
        race.host.Run(seconds);
        race.host.Key(Key.Space);
        race.host.Run(1.3f);

        Assert.That(race.gallopGauge, Is.EqualTo(charge));
    }

    [Test]
    public void whoNeverTapsRacesAllTheSame()
    {
        using var race = new RiddenRace();

        race.reach(eRaceCase.Run, 12f);

        Assert.That(race.gallopGauge, Is.Zero);
    }

    [TestCase(1, true)]
    [TestCase(0, false)]
    public void tapsAreExplainedInTheFirstRaces(int left, bool isExplained)
    {
        int most = 0;
        using var race = new RiddenRace(change: _ =>
        {
            most = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)!.raceTargetGuideShowCount;
            // The saved value counts the guides already shown. With one left it is one below the
            // limit, with none left it is the limit itself.
            LocalServer.instance.getDB<GameSettingDB>(nameof(eDB.GameSetting)).setValue(GameSettingDB.eGameSetting.RaceTargetGuideShowCount, $"{most - left}");
        });

        Assert.That(race.find<UIRaceTargetGuide>() is not null, Is.EqualTo(isExplained));
        var asked = new C2S_GetGameSettingValue { valueType = GameSettingDB.eGameSetting.RaceTargetGuideShowCount };
        // Both cases end at the limit: with one left, showing the guide raises the count by one,
        // and with none left it must not grow any further.
        Assert.That(LocalServer.instance.request<S2C_GetGameSettingValue>(asked).value, Is.EqualTo($"{most}"));

        race.reach(eRaceCase.Run, 12f);
        CanvasGroup clock = race.find<UIRaceInfo>()!.Owner.Find("Panel")!.GetComponent<CanvasGroup>()!;
        // Without the guide the full 15 seconds have to pass with the clock never quite hidden, as
        // RunUntil must then return false.
        Assert.That(race.host.RunUntil(() => clock.Alpha == 0f, 15f), Is.EqualTo(isExplained), "from a mark to the end of its ring the clock makes room");
        Assert.That(race.host.RunUntil(() => clock.Alpha == 1f, 10f));
    }

    /// <summary>With the horse that has just run, even where a stronger one waits at home: the player is told, and chooses himself.</summary>
    [Test]
    public void racingAgainLeadsStraightToTheEntry()
    {
        using var race = new RiddenRace(eGameWatchType.Auto, static data =>
        {
            ((RaceSceneData.AiHorseData)data.horseDatas[2]).aiHorse.stat.speed = 1f;
            // The second horse is made from the current one and differs in name and speed, 90
            // against 1. It is entered both in the database and in ItemHelper.
            var horses = LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse));
            var better = new LocalMyHorse(horses.getCurHorse()!) { name = "Better" };
            better.stat.speed = 90f;
            horses.createHorse(better, false);
            ItemHelper.instance.add(better);
        });
        race.reach(eRaceCase.Result, 130f);
        race.host.Run(4f);
        race.host.Click("Return");
        race.host.Run(1f);
        Assert.That(race.host.World.FindComponents<Label>().Any(static label => label.Text?.StartsWith("Better is stronger", StringComparison.Ordinal) == true));
        race.host.Click("Retry");

        Assert.That(race.host.RunUntil(() => race.host.CanTouch("Go"), 15f), Is.True);
        // The entry window must show the horse that has just run, not the stronger one the label
        // spoke of.
        Assert.That(race.find<UIRaceStartWindow>()!.Owner.GetComponentInChildren<UIHorseProfile>()!.itemUuid, Is.EqualTo(race.data.horseDatas[2].horseUuid));
    }

    /// <summary>In the first lesson a ring that was missed is explained, and comes again. Who taps as the hand does hits it.</summary>
    [TestCase(111, false)]
    [TestCase(114, false, Description = "he gave up his first race")]
    [TestCase(111, true, Description = "his jockey rode it, and he left another lesson on the way to the next race")]
    public void aPupilTriesUntilTheRingIsHit(int step, bool isInterrupted)
    {
        using var race = new RiddenRace(change: _ =>
        {
            UITutorialManager.create(eTutorialType.None);
            UITutorialManager guide = UITutorialManager.instance;
            guide.checkBegin(eTutorialType.Farm);
            guide.setCurrentId((eTutorialId)step);
            if (!isInterrupted)
                return;

            // Another lesson is begun and ended and the tutorial is switched off. The explanations
            // below must come all the same.
            guide.checkBegin(eTutorialType.Potential);
            guide.end();
            guide.SetTutorialEnable(false);
        });
        goOn();
        race.reach(eRaceCase.CountDown, 5f);
        var ring = race.find<UIRaceStartTabBar>()!;

        // 0.4 seconds is the tap that is far too early and earns nothing, so this ring is missed
        // on purpose.
        race.host.Run(0.4f);
        race.host.Key(Key.Space);
        goOn();
        // The count falls with a hit and not with a miss: it is still 3 here, and 2 after the good
        // tap below.
        Assert.That(ring.count, Is.EqualTo(3));

        Assert.That(race.host.RunUntil(() => ring.isMovingPin, 4f), Is.True, "the ring never comes again");
        // The hand shrinks as it presses. Tapping once its scale is below 0.85 is to do as the
        // pupil is shown, and that has to earn the full 4.
        Assert.That(race.host.RunUntil(() => ring.Owner.GetComponentInChildren<UIClickHand>() is { } hand && hand.Owner.Find("Icons")!.Find("Hand")!.Transform.LocalScale.X < 0.85f, 2f));
        race.host.Key(Key.Space);
        race.host.Run(1.3f);
        Assert.That((ring.count, race.gallopGauge), Is.EqualTo((2, 4f)));

        void goOn()
        {
            // The wait is itself a check: it fails if no explanation with a button to go on
            // appears within five seconds.
            Assert.That(race.host.RunUntil(() => race.host.CanTouch("NextStep"), 5f), Is.True, "nobody explains anything");
            race.host.Click("NextStep");
        }
    }

    /// <summary>A rival between the eye and the player's horse fades, and only in that view.</summary>
    [Test]
    public void thePlayersHorseIsNeverHidden()
    {
        using var race = new RiddenRace();
        race.reach(eRaceCase.Run, 12f);
        // It depends on the course of the race when a rival comes between, so the test waits up to
        // 50 seconds for one that is nearly transparent.
        Assert.That(race.host.RunUntil(() => bodies().Any(static body => body.Tint.A < 0.3f), 50f), Is.True, "nobody ever runs right behind");

        // In the other view the horses must be fully opaque again after a tenth of a second, so a
        // slow return would fail here.
        GameMsgHelper.post(new setRaceCameraChange(eMode.Backward, null));
        race.host.Run(0.1f);
        Assert.That(bodies().Select(static body => body.Tint.A), Is.All.EqualTo(1f));

        static IEnumerable<ModelRenderer> bodies() => RaceHorseHelper.instance.getHorses().Select(static horse => horse.horseModel!.GetComponent<ModelRenderer>()!);
    }

    [Test]
    public void theBoardFollowsTheField()
    {
        using var race = new RiddenRace();
        race.reach(eRaceCase.Run, 12f);
        race.host.Run(25f);

        // The rows are ordered by where they stand on the screen, higher ones first, and not by
        // their place in the list. The query runs only in the comparison below, so board and
        // ranking are read in the same frame.
        var rows = race.find<UIRaceRanking>()!.profiles.Where(static row => row.Owner.ActiveSelf).OrderByDescending(static row => row.Rect().AnchoredPosition.Y);
        Assert.That(rows.Select(static row => row.number), Is.EqualTo(RaceHorseHelper.instance.getRacingRanking().Select(static entry => entry.horseNumber)));
    }

    /// <summary>From the finish over photo, result and rewards to the farm, and the prize is paid once.</summary>
    [TestCase(eGameWatchType.Manual)]
    [TestCase(eGameWatchType.Auto)]
    public void aRaceEndsOnTheFarmWithItsPrize(eGameWatchType control)
    {
        using var race = new RiddenRace(control, s_winner);
        // The gold is noted before the run. The prize is then looked for twice, at the result
        // before anything is clicked and again on the farm, where a second payment would show.
        long before = race.gold;
        race.reach(eRaceCase.Result, 130f);
        race.host.Run(4f);

        int place = RaceHorseHelper.instance.findMyHorseFinalRanking();
        int prize = UIRaceResultHorse.getGold(GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.data.raceId)!, place);
        Assert.That(race.gold - before, Is.EqualTo(prize));
        // Positive is asked for as well, since two zeros would be equal and prove nothing.
        Assert.That(crowns(), Is.EqualTo(GameHelper.calcCrownByRanking(place)).And.Positive, "who quits now keeps them");

        leave(race, () =>
        {
            var card = race.find<PagedView>()!;
            // Page 1 comes first for a winner, and the drag of 150 to the right leads back to page
            // 0.
            Assert.That((place, card.page), Is.EqualTo((1, 1)), "a winner sees the bonus first");
            race.host.Run(1f);
            race.host.Drag("Profile/View", 150f, 0f);
            Assert.That(card.page, Is.Zero, "the other page is dragged in");
        });
        Assert.That((race.gold - before, crowns()), Is.EqualTo((prize, GameHelper.calcCrownByRanking(place))), "paid once");

        static int crowns() => LocalServer.instance.getDB<CrownRewardDB>(nameof(eDB.CrownReward)).rewards.crown;
    }

    /// <summary>The options silence the hooves, and afterwards only those are heard that were before.</summary>
    [Test]
    public void nobodyIsHeardGallopingInTheStalls()
    {
        using var race = new RiddenRace();
        // The first value tells whether hooves are heard while the options are open, the second
        // whether they are after closing.
        Assert.That(openAndCloseOptions(), Is.EqualTo((false, false)), "in the stalls");

        race.reach(eRaceCase.Run, 12f);
        Assert.That(openAndCloseOptions(), Is.EqualTo((false, true)), "in the run");

        // The sound is switched off before the options open, and the toggle in them switches it on
        // again. Even then the hooves must wait until the window is closed.
        OptionHelper.instance.setSfxOn(false);
        Assert.That(openAndCloseOptions("Sound/Toggle"), Is.EqualTo((false, true)), "switched on in the run");

        (bool, bool) openAndCloseOptions(string? pressed = null)
        {
            race.host.Run(0.6f);
            race.host.Key(Key.Escape);
            race.host.Run(0.6f);
            if (pressed is not null)
                race.host.Click(pressed);
            // This has to be read before the second Escape, which closes the window and may bring
            // the sound back.
            bool isHeardMeanwhile = isHeard();
            race.host.Key(Key.Escape);
            race.host.Run(0.6f);
            return (isHeardMeanwhile, isHeard());
        }

        static bool isHeard() => SoundHelper.instance.isPlaying((int)eSfxId.Horse_Galloping_01);
    }

    [Test]
    public void whoGivesUpHearsNoHoovesOnTheFarm()
    {
        using var race = new RiddenRace();
        race.reach(eRaceCase.Run, 12f);
        race.host.Run(20f);
        race.host.Key(Key.Escape);
        race.host.Run(0.6f);
        race.host.Click("GiveUp");
        race.host.Run(0.6f);
        race.host.Click("Panel/Ok");
        Assert.That(race.host.RunUntil(() => UIScene.instance() is IFarmScreen, 10f));
        // Two more seconds on the farm, so that a sound started late or left over from the race
        // would be noticed as well.
        race.host.Run(2f);

        Assert.That(SoundHelper.instance.getSinglePlayingSfxNames(), Does.Not.Contain("Gallop").And.Not.Contain("Run"));
    }

    /// <summary>The farm is far away: nobody would tell the player that the house is better now, and what the next level costs.</summary>
    [Test]
    public void noHouseIsUpgradedFromARace()
    {
        using var race = new RiddenRace();
        GameUIHelper.getInstance().openPlayerInfoWindow();
        race.host.Run(0.6f);
        race.host.Click(nameof(eFarmHouse.FoalHouse));
        race.host.Run(0.6f);

        // The click on the house must open nothing, so the player's window is still the current
        // one.
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UIPlayerInfoWindow));
    }

    /// <summary>The farm is being loaded, and the race stands for a moment yet.</summary>
    [Test]
    public void nobodyStartsInARaceThatIsBeingLeft()
    {
        using var race = new RiddenRace();
        // The scene is disposed of first and the message to run posted after it, so the message
        // meets a race that is already being left.
        WorldScene.instance<RaceScene>()!.Dispose(true);
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Run));
        race.host.Run(0.2f);

        Assert.That(SoundHelper.instance.getSinglePlayingSfxNames(), Does.Not.Contain("Gallop"));
    }

    /// <summary>As in the opening. The options would offer to give up a race that may be won.</summary>
    [TestCase(eGameWatchType.Manual, eRaceCase.Finish)]
    [TestCase(eGameWatchType.Auto, eRaceCase.Finish, Description = "the player's horse is still far out")]
    [TestCase(eGameWatchType.Manual, eRaceCase.Replay)]
    public void escapeSkipsTheReplay(eGameWatchType control, eRaceCase phase)
    {
        // With a speed of 1 the player's horse falls far behind. When the watched race reaches
        // Finish, it is still on its way.
        using var race = new RiddenRace(control, static data => ((RaceSceneData.AiHorseData)data.horseDatas[2]).aiHorse.stat.speed = 1f);
        race.reach(phase, 130f);
        race.host.Key(Key.Escape);
        race.reach(eRaceCase.Replay, 6.5f);

        // The short limit is part of the check: after Escape the photo has to come within 2.5
        // seconds.
        race.reach(eRaceCase.ScreenShot, 2.5f);
        // Number 3 is the player's horse. It needs a place in the ranking even if the replay was
        // skipped before it came in.
        Assert.That(RaceHorseHelper.instance.getFinalRanking().Select(static entry => entry.horseNumber), Does.Contain(3), "its place stands on the photo");
        race.reach(eRaceCase.Result, 4f);
        Assert.That(race.find<UIOptionWindow>(), Is.Null);
    }

    /// <summary>As if the game had been closed; what is not decided is given up.</summary>
    [TestCase(eRaceCase.Run, false)]
    [TestCase(eRaceCase.Finish, true)]
    [TestCase(eRaceCase.Replay, true)]
    public void whoLeavesADecidedRaceKeepsItsPrize(eRaceCase phase, bool isPaid)
    {
        using var race = new RiddenRace(change: s_winner);
        long before = race.gold;
        race.reach(phase, 130f);
        // The question is opened directly, without the options, so it can also be put in phases
        // where Escape does something else.
        GameUIHelper.getInstance().openGiveUpRaceMsgBox();
        race.host.Run(0.6f);
        race.host.Click("Panel/Ok");
        Assert.That(race.host.RunUntil(() => UIScene.instance() is IFarmScreen, 10f));
        race.host.Run(1f);

        RaceDB saved = LocalServer.instance.getDB<RaceDB>(nameof(eDB.Race));
        int prize = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.data.raceId)!.findPrize(1);
        // The winner's prize is due once the race is decided, that is from Finish on, and nothing
        // is due during the run. In either case no decided race may stay in the database.
        Assert.That((race.gold - before, saved.decided.isEmpty), Is.EqualTo((isPaid ? prize : 0, true)));
    }

    /// <summary>The replay stands still for each photo of its own; the options hold it until they are closed.</summary>
    [Test]
    public void optionsHoldAReplayThatStandsStillAnyway()
    {
        using var race = new RiddenRace(change: s_winner);
        race.reach(eRaceCase.Replay, 130f);
        // The replay has stopped time for a photo of its own before the options open, so two
        // reasons to stand still overlap.
        Assert.That(race.host.RunUntil(static () => TimeHelper.timeScale == 0f, 20f), Is.True, "no photo is taken");

        UIRaceScene.openOptions();
        race.host.Run(2f);
        // After two seconds time must still stand, even if the photo's own pause has run out by
        // then. That the result is reached below shows that closing the options lets time go on.
        Assert.That((race.find<UIOptionWindow>() is not null, TimeHelper.timeScale), Is.EqualTo((true, 0f)));

        race.host.Key(Key.Escape);
        race.reach(eRaceCase.Result, 30f);
    }

    /// <summary>They lie below the photo, where nobody could close them.</summary>
    [Test]
    public void optionsOpenedRightBeforeThePhotoDoNotHoldTheRace()
    {
        using var race = new RiddenRace(change: s_winner);
        race.reach(eRaceCase.Replay, 130f);

        UIRaceScene.openOptions();
        // No frame passes between opening the options and this message, so the photo comes while
        // they are just opening.
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.ScreenShot));

        race.reach(eRaceCase.Result, 10f);
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));
    }

    [Test]
    public void aRaceForTheHonourPaysNothing()
    {
        using var race = new RiddenRace(change: static data => (data.raceId, data.raceMode, data.leagueCheerMode) = (2003, eRaceMode.League, eRaceMode.LeagueCheer));
        long before = race.gold;
        race.reach(eRaceCase.Result, 130f);
        race.host.Run(10f);

        leave(race, () =>
        {
            // The label is found by its place in the tree, a Name directly under a Horse, and its
            // text must not be empty.
            Assert.That(race.host.World.FindComponents<Label>().Any(static label => label.Owner.Name == "Name" && label.Owner.Parent?.Name == "Horse" && label.Text!.Length > 0), "the player's horse is shown");
            Assert.That(race.host.CanTouch("ShowAd") || race.host.CanTouch("Turn"), Is.False, "there is no bonus");
        });
        Assert.That(race.gold, Is.EqualTo(before));
    }

    /// <summary>Nothing was granted, and still the player is not caught in the result.</summary>
    [Test]
    public void refusedRewardsLeaveAWayOut()
    {
        // No horse has this id, so the rewards are refused. The usual way to the farm must work
        // nevertheless.
        using var race = new RiddenRace(change: static data => data.horseDatas[2].horseUuid = "sold meanwhile");
        race.reach(eRaceCase.Result, 130f);
        race.host.Run(4f);
        race.host.Click("Center");
        race.host.Run(0.5f);

        leave(race);
    }

    /// <summary>A new level and a country in one race: each has its moment, and the result its own.</summary>
    [Test]
    public void newsComeOneAfterTheOther()
    {
        using var race = new RiddenRace(change: static data => (data.raceId, ((RaceSceneData.AiHorseData)data.horseDatas[2]).aiHorse.stat.speed) = (105, 140f));
        LevelExp level = GameServer.getInstance().getDB<UserDB>(nameof(eDB.User)).userLevel;
        // One point short of the next level, so that the smallest gain from this race raises it.
        level.exp = GameTableHelper.instance.getRow<PlayerRow>(eTable.PlayerTable, level.level)!.needExp - 1;
        race.reach(eRaceCase.Result, 130f);
        race.host.Run(0.5f);

        race.host.Click("Return");
        race.host.Run(1f);
        // Each window has to be confirmed before the next one may show: first the level, then the
        // country, then the result.
        Assert.That(top(), Is.InstanceOf<UILevelUpWindow>());
        race.host.Click("Ok");
        race.host.Run(2f);
        Assert.That(top(), Is.InstanceOf<UICountryWonWindow>());
        race.host.Click("Ok");
        race.host.Run(2f);
        Assert.That(top(), Is.InstanceOf<UIRaceResult2Window>());

        static UIWindow? top() => UIHelper.instance.windowHelper.getCurrentWindow();
    }

    /// <summary>A talent wakes first. Then the player is where he wanted to go.</summary>
    [Test]
    public void whoWantsToRaceAgainComesToTheMapByWayOfTheTalents()
    {
        using var race = new RiddenRace();
        race.reach(eRaceCase.Result, 130f);
        // The talent is made ready only when the result has been reached, and before Return is
        // clicked, so that it is waiting when the player leaves.
        LocalMyHorse horse = LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        (horse.subEvent, horse.potential) = (eItemEvent.ReadyPotential, ePotential.First);
        race.host.Run(0.5f);
        race.host.Click("Return");
        race.host.Run(2f);
        race.host.Click("Retry");
        GameUIHelper windows = GameUIHelper.getInstance();
        Assert.That(race.host.RunUntil(() => race.host.CanTouch("Skip"), 20f), "the talent never wakes");
        race.host.Click("Skip");
        Assert.That(race.host.RunUntil(() => windows.isCurrentWindow(eResource.UIHorsePotentialWindow), 10f));
        race.host.Run(1f);

        // Retry was interrupted by the talent. Going back from its window must lead to the map of
        // the countries, not leave the player on the farm.
        race.host.Click("Back");

        Assert.That(race.host.RunUntil(() => windows.isCurrentWindow(eResource.UIRaceCountryMapWindow), 20f));
    }

    /// <summary>
    /// Expects a race whose result is on the screen. The callback runs while the rewards are shown,
    /// since the click on Farm after it leaves them.
    /// </summary>
    private static void leave(RiddenRace race, Action? seeRewards = null)
    {
        race.host.Click("Return");
        race.host.Run(1f);
        seeRewards?.Invoke();
        race.host.Click("Farm");
        // By chance a sponsor waits on the way.
        race.host.Run(1f);
        // Without a sponsor nothing is found and nothing happens. If one is there, he is turned
        // down, or his window would stand between the player and the farm.
        race.find<UIRaceSponsorWindow>()?.onReject();
        Assert.That(race.host.RunUntil(() => UIScene.instance() is IFarmScreen, 10f), Is.True, "the player never gets back to the farm");
    }
}
