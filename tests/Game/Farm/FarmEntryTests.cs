/*
 * Follows the farm from entry to leaving: what the client shows is compared with the server's
 * data, horses come and go when called, buildings grow, and windows survive or end with their
 * scene. Tests change the server's records or send requests through FarmHorseController, then let
 * the visit's host run until the farm has caught up. Calling enter loads the farm anew, so records
 * changed before it are what the new farm shows. Singletons such as FarmEntityHelper.instance may
 * be replaced by such a change, which some tests use to recognize the new farm.
 */
using System.Diagnostics;
using System.Numerics;
using Engine.Canvas;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class FarmEntryTests
{
    [Test]
    public void theScreenKnowsWhatTheServerHas()
    {
        using var visit = new FarmVisit(horseCount: 3);
        check(visit);

        // Another horse is chosen: its list is read anew, and nothing else may get lost.
        string chosen = ItemHelper.instance.getMyHorseAll()[^1].uuid;
        // The request goes to the server alone, so the client learns of the choice through the
        // message posted next.
        visit.server.request<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = chosen });
        GameMsgHelper.post(new RefreshFarmHorseMsg());
        check(visit);
        Assert.That(FarmHorseController.getInstance().curHorseUuid, Is.EqualTo(chosen));

        visit.enter();
        check(visit);
    }

    [Test]
    public void aHorseComesWhenCalledAndTheScreenIsFreeAgain()
    {
        using var visit = new FarmVisit();
        var before = visit.horses[0].Transform.Position;
        int calls = 0;

        FarmHelper.instance.moveHorseToFeedPosition(() => calls++);
        // Asked before a single frame has run: the screen must be locked by the call itself.
        Assert.That(visit.host.CanTouch("Menu"), Is.False, "the player can wander off while the horse comes");
        Assert.That(visit.host.RunUntil(() => calls == 1), Is.True, "the horse never arrives");
        Assert.That(visit.host.CanTouch("Menu"), Is.True);

        FarmHelper.instance.comebackHorsePosition(() => calls++);
        Assert.That(visit.host.RunUntil(() => calls == 2), Is.True, "the horse never goes back");
        Assert.That(visit.host.CanTouch("Menu"), Is.True);
        // The callback reports the end of the return, but the horse may still have a way to go, so
        // its place gets a wait of its own, with 3 units to spare.
        Assert.That(visit.host.RunUntil(() => Vector3.Distance(visit.horses[0].Transform.Position, before) < 3f), Is.True, "it had a long way");
    }

    [Test]
    public void nobodyWaitsForAHorseWhosePlaceIsTaken()
    {
        using var visit = new FarmVisit();
        FarmHorse called = visit.horses[0], other = visit.horses[1];
        Vector3 home = called.Transform.Position;
        bool isThere = false;
        FarmHelper.instance.moveHorseToFeedPosition(() => isThere = true);
        Assert.That(visit.host.RunUntil(() => isThere), Is.True, "the horse never arrives");

        other.suspendLife();
        other.m_agent.Stop();
        // The other horse now stands exactly where the called one has to go back to, and with its
        // life suspended it will not move away.
        other.Transform.Position = home;
        FarmHelper.instance.comebackHorsePosition(null);
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Menu"), 4f), Is.True, "the farm looks free, and nothing can be touched");
        // The player is free first, within 4 seconds, while the horse may take up to 10 more to
        // find its own life again.
        Assert.That(visit.host.RunUntil(() => called.m_tree.Enabled, 10f), Is.True, "the horse has no life of its own any more");
    }

    [Test]
    public void aHorsePosesForItsPhotoOnce()
    {
        using var visit = new FarmVisit();
        int calls = 0;
        FarmHorse horse = visit.horses[1];

        horse.startMovetoPhotoPosition(() => calls++);
        Assert.That(visit.host.RunUntil(() => calls > 0, 20f), Is.True, "the horse never comes");
        // Ten more seconds pass after the first callback, so a second one would be counted.
        visit.host.Run(10f);
        Assert.That(calls, Is.EqualTo(1));

        horse.cancelPhotoMode();
        visit.host.Run(3f);
        Assert.That(horse.m_tree.Variable<int>("HorseStatus").Value, Is.Zero, "the horse does not go back to its own life");
    }

    /// <summary>The experience for a mating leads to a new level while the birth already leads to another scene.</summary>
    [Test]
    public void aNewLevelIsCelebratedThoughTheSceneChanges()
    {
        using var visit = new FarmVisit(level: 12);
        // The experience needed at level 12 is granted and the farm entered at once, with no frame
        // between, so the celebration has to outlast the change of scene.
        FarmHorseController.getInstance().requestSetUserLevel(GameTableHelper.instance.getRow<PlayerRow>(eTable.PlayerTable, 12)!.needExp);
        visit.enter();
        GameUIHelper windows = GameUIHelper.getInstance();
        Assert.That(visit.host.RunUntil(() => windows.isCurrentWindow(eResource.UILevelUpWindow) && visit.host.CanTouch("Ok"), 10f), "the player never hears of it");

        visit.click("Ok", 2f);
        // A further visit shows that the level is celebrated once and not at each entry.
        visit.enter();
        visit.host.Run(3f);
        Assert.That(windows.isExistWindow(eResource.UILevelUpWindow), Is.False);
    }

    /// <summary>After the race that makes it worthwhile a talent wakes, or the player goes on to the next race.</summary>
    [TestCase(eScene.HorseHouse, eCutScene.Cut_Potential)]
    [TestCase(eScene.BeforeRacing, eCutScene.None)]
    public void copiesArePointedAtWhereThePlayerSeesIt(eScene before, eCutScene scene)
    {
        using var visit = new FarmVisit();
        // The preference is the reminder that has to wait: it is set before the other scene and
        // must open the option window once the player is on the farm again.
        PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud, true);
        GameMsgHelper.post(new LoadFarmSceneMsg(before, eMainMenu.Race, null, new GameCutSceneHelper.cutSceneData { m_curCutScene = scene, m_curHorseUuid = FarmHorseController.getInstance().curHorseUuid }));
        visit.host.Run(4f);
        visit.enter();
        Assert.That(visit.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIOptionWindow), 5f));
    }

    /// <summary>A picture may take half a second there, and a moment is over with the first.</summary>
    [TestCase(2f), TestCase(10f), TestCase(60f)]
    public void theMapOfRacesOpensWithAllThatItShowsAlsoOnASlowComputer(float picturesASecond)
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        visit.host.Click("Race");
        // A hundred pictures are 50 seconds at 2 a second but under 2 at 60, so the fastest case
        // leans on the run that follows.
        for (int i = 0; i < 100; i++)
            visit.host.World.Step(1f / picturesASecond);
        visit.host.Run(2f);
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UIRaceCountryMapWindow));
        Assert.That(visit.host.CanTouch("Enter"), "no race can be entered");
    }

    [Test]
    public void aFoalStaysWithItsMother()
    {
        using var visit = new FarmVisit();
        var saved = visit.server.getDB<HorseDB>(nameof(eDB.Horse));
        LocalMyHorse mare = saved.getCurHorse()!;
        // The foal is a copy of the mare with its own age group. The link is set on both sides,
        // parentId here and foalId below, before the farm is entered and reads them.
        var foal = new LocalMyHorse(mare) { horseBio = eHorseBio.Baby, parentId = mare.uuid };
        saved.createHorse(foal, false);
        mare.foalId = foal.uuid;
        visit.enter();

        FarmHorse mother = FarmEntityHelper.instance.findHorse(mare.uuid)!;
        HorseAnimation young = FarmEntityHelper.instance.findHorseOrFoal(isFoal: true)!;
        int secondsTogether = 0;
        for (int second = 0; second < 300; second++)
        {
            visit.host.Run(1f);
            if (Vector3.Distance(mother.Transform.Position, young.Transform.Position) < 7f)
                secondsTogether++;
        }

        // The two may part for a while: within 7 units in more than 240 of 300 samples, that is
        // over 80 percent of the time.
        Assert.That(secondsTogether, Is.GreaterThan(240));
    }

    [Test]
    public void housesGrowWithTheirLevel()
    {
        using var visit = new FarmVisit();
        // Plenty of gold keeps the upgrades below from failing over their price.
        visit.server.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count = 1_000_000;
        string uuid = ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.uuid;
        string before = findStable();

        FarmHorseController.getInstance().requestUpgradeBuilding(uuid, 1);
        visit.host.Run(8f);
        Assert.That(findStable(), Is.EqualTo(before), "one level is not enough for a new house");

        FarmHorseController.getInstance().requestUpgradeBuilding(uuid, 1);
        // The second level brings the new house, and its scene must first begin and then end
        // before the stable is looked up again.
        Assert.That(visit.host.RunUntil(GameCutSceneHelper.getInstance().isPlayingCutScene), Is.True, "the building is not shown");
        Assert.That(visit.host.RunUntil(() => !GameCutSceneHelper.getInstance().isPlayingCutScene()), Is.True);
        visit.host.Run(3f);
        Assert.That(findStable(), Is.Not.EqualTo(before));
        Assert.That(visit.host.CanTouch("Menu"), Is.True, "the player is not back on the farm");
    }

    [Test]
    public void aBetterPastureIsEnteredAnew()
    {
        using var visit = new FarmVisit();
        visit.server.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count = 1_000_000;
        string uuid = ItemHelper.instance.findBuildingByType(eFarmHouse.Ground)!.uuid;
        for (int level = 0; level < 4; level++)
        {
            FarmHorseController.getInstance().requestUpgradeBuilding(uuid, 1);
            visit.host.Run(2f);
        }

        FarmEntityHelper before = FarmEntityHelper.instance;
        // After four levels the old pasture is still there, without its arch; the click on Center
        // starts the change.
        Assert.That(visit.host.World.Find("gate-arch"), Is.Null);
        visit.host.Click("Center");
        // The order matters: the instance is looked at only once there is one, it must differ from
        // the old one, and horses show that the new farm is filled.
        Assert.That(visit.host.RunUntil(() => !FarmEntityHelper.isNullInstance() && FarmEntityHelper.instance != before && visit.horses.Count > 0, 60f), Is.True, "the farm does not come back");
        Assert.That(visit.host.World.Find("gate-arch"), Is.Not.Null);
    }

    /// <summary>An answer may come while the farm is being left.</summary>
    [Test]
    public void windowsThatComeTooLateLeaveWithTheirFarm()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        FarmEntityHelper before = FarmEntityHelper.instance;
        GameUIHelper windows = GameUIHelper.getInstance();
        visit.server.requestGetPlayFarmAndLoadFarmScene();
        // No window left means that the old farm is being cleared, which is the moment the two
        // late windows are asked for.
        Assert.That(visit.host.RunUntil(() => windows.windowCount == 0));
        windows.openLoginRewardWindow(isQueue: true);
        windows.openPresentWindow(isQueue: true);
        Assert.That(visit.host.RunUntil(() => FarmEntityHelper.instance != before && visit.horses.Count > 0));
        visit.host.Run(1f);

        windows.closeAllWindow();
        windows.openLoginRewardWindow(isQueue: true);
        // A window left over from the old farm must not stand in the way of a new one, so the one
        // found here has to be alive.
        Assert.That(windows.getWindow<UILoginRewardWindow>(nameof(eResource.UILoginRewardWindow)).IsAlive());
    }

    /// <summary>The training house stands behind the cross of the pasture's window.</summary>
    [Test]
    public void aDoubleClickOnACrossLeavesTheHouseBehindItAlone()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.click("Income", 1f);
        // The point is kept, because the cross is gone after the first click. Looking inside the
        // current window's Panel avoids another button named Close.
        Vector2 cross = TouchFinder.PointOn(UIHelper.instance.windowHelper.getCurrentWindow()!.Owner.Find("Panel")!.Find("Close")!);
        visit.host.ClickAt(cross);
        // With 0.2 seconds between them the two clicks make a double click, whose second half must
        // not reach the house.
        visit.host.Run(0.2f);
        visit.host.ClickAt(cross);
        visit.host.Run(2f);
        Assert.That(GameSceneHelper.getInstance().subScene, Is.EqualTo(eScene.Farm));

        visit.host.ClickAt(cross);
        visit.host.Run(2f);
        Assert.That(GameSceneHelper.getInstance().subScene, Is.EqualTo(eScene.Training), "a click of its own");
    }

    [Test]
    public void visitsLeaveNothingBehind()
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        // Counted after two seconds of farm life, as after each later visit, so that like is
        // compared with like. Over five visits 5 more objects and 2 more routines are allowed.
        int objects = visit.host.World.ObjectCount, routines = visit.host.World.RoutineCount;
        var clock = Stopwatch.StartNew();
        for (int i = 0; i < 5; i++)
        {
            visit.enter();
            visit.host.Run(2f);
        }

        TestContext.Out.WriteLine($"{clock.Elapsed.TotalMilliseconds / 5:0} ms a visit, with two seconds of farm life");
        Assert.That(visit.host.World.ObjectCount, Is.LessThanOrEqualTo(objects + 5));
        Assert.That(visit.host.World.RoutineCount, Is.LessThanOrEqualTo(routines + 2));
    }

    /// <summary>
    /// Single throws when the place is empty or holds two houses, so a name is returned just when
    /// one stands there.
    /// </summary>
    private static string findStable() => FarmHelper.instance.getBuildingPos(0)!.Children.Single().Name;

    /// <summary>
    /// Needs a visit with three horses and the level it has by default, as 3 and 40 are fixed here;
    /// the gold is compared with the server's record. Multiple reports all failures together.
    /// </summary>
    private static void check(FarmVisit visit)
    {
        var items = ItemHelper.instance;
        var saved = visit.server.getDB<ItemDB>(nameof(eDB.Item));
        Assert.Multiple(() =>
        {
            Assert.That(items.getCurrencyItemCount(eCurrency.Gold), Is.EqualTo(saved.findCurrency(eCurrency.Gold)!.count));
            Assert.That(items.getHorseCount(), Is.EqualTo(3));
            Assert.That(items.findBuildingByType(eFarmHouse.HorseHouse), Is.Not.Null);
            Assert.That(items.findBuildingByType(eFarmHouse.Box), Is.Not.Null);
            Assert.That(FarmHorseController.getInstance().getUserLevel(), Is.EqualTo(40));
            Assert.That(FarmHelper.instance.getBuildingPos(0)!.Children, Has.Count.EqualTo(1), "the stable is missing, or there are two");
        });
    }
}
