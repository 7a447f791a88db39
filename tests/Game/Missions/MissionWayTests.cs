/*
 * Checks that the way from a mission leads to a place where it can be worked on, and that the
 * MissionHand there points at something the player can touch. The hand tests open a FarmVisit,
 * arrange the player's data, call MissionWay.go with the mission's type and id, and then wait for
 * the hand's goal, which appears only after windows have opened. Data must be arranged before go
 * is called, since the way depends on it. The last two tests look at progress already earned and
 * at the layout of the farm's overlay.
 */
using Engine.Canvas;
using Engine.Maths;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Shop;

namespace Fernhoof.Tests;

public class MissionWayTests
{
    public static IEnumerable<int> missions()
    {
        // The cases are listed before any test has started a game, so the tables have to be loaded
        // here.
        ShippedTables.load();
        // Takes one mission of each kind. For the two building missions the first value is part of
        // the kind, so upgrades with first values 1 and 2 stay separate cases; other types share
        // the key (type, 0), and only their first row is tested.
        return GameTableHelper.instance.getTable<MissionTable>(eTable.Mission).getRowList<MissionRow>()
            .GroupBy(static row => (row.missionType, row.missionType is eMission.BuildUpgarde or eMission.BuildExpansion ? row.missionValue[0] : 0))
            .Select(static kind => kind.First().id);
    }

    /// <summary>"Go" leads to where a mission is worked on, and a hand points at what to touch there.</summary>
    [TestCaseSource(nameof(missions))]
    public void aHandPointsAtWhatTheMissionAsksFor(int id)
    {
        using var farm = new FarmVisit();
        // Below the maximum, so that a mission about feeding finds a horse that can still eat.
        setCondition(farm, 80f);
        farm.host.Run(1f);
        MissionWay.go(GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, id)!.missionType, id);
        MissionHand hand = farm.host.World.FindComponent<MissionHand>()!;
        Assert.That(farm.host.RunUntil(() => hand.goal is not null, 15f), Is.True, "the hand finds nothing to point at");
        Assert.That(hand.goal!.isInReach());
    }

    /// <summary>The tack room shows the bridles first.</summary>
    [TestCase((int)eItem.Equip, (int)eEquip.Saddle, "Tab2")]
    [TestCase((int)eItem.Npc, (int)eNpc.Jockey, "Tab5")]
    public void theHandFindsTheOnlyGearThatCanBeBetter(int parentsType, int childType, string tab)
    {
        using var farm = new FarmVisit();
        // Leaves ten pieces of one kind of gear and none of any other, so there is a single right
        // answer for the hand.
        foreach (LocalBaseItem gear in farm.server.getDB<ItemDB>(nameof(eDB.Item)).items.Where(static item => (eItem)item.parentsType is eItem.Equip or eItem.Npc))
            gear.count = gear.parentsType == parentsType && gear.childType == childType ? 10 : 0;
        farm.host.Run(1f);
        MissionWay.go(eMission.ItemUpgarde, 0);
        MissionHand hand = farm.host.World.FindComponent<MissionHand>()!;
        Assert.That(farm.host.RunUntil(() => hand.goal is not null, 15f), Is.True);
        // The room opens on another tab, so the hand must first point at the right one, and at the
        // upgrade button only after that tab has been clicked.
        Assert.That(hand.goal!.Owner.Path, Does.Contain(tab));
        farm.host.Click(tab);
        Assert.That(farm.host.RunUntil(() => hand.goal?.Owner.Name == "UpgradeNow", 2f), Is.True);
    }

    /// <summary>The race that the mission names may be some races ahead.</summary>
    [Test]
    public void theHandPointsAtTheOpenRaceBeforeAClosedOne()
    {
        using var farm = new FarmVisit();
        farm.host.Run(1f);
        MissionWay.go(eMission.SingleRace, 1051);
        MissionHand hand = farm.host.World.FindComponent<MissionHand>()!;
        Assert.That(farm.host.RunUntil(() => hand.goal?.Owner.Name == "Mission", 15f));
        // Clicks the very object the hand points at rather than a name, as other buttons may be
        // called "Mission" too.
        farm.host.Click(hand.goal!.Owner);
        Assert.That(farm.host.RunUntil(() => hand.goal?.Owner.Name == "Enter", 2f));
    }

    /// <summary>What the shop has depends on the player's level when its horses came; the best of them may still be locked, or sold.</summary>
    [TestCase(3, 3, 2, true, Description = "a newcomer")]
    [TestCase(3, 3, 3, false)]
    [TestCase(7, 8, 3, true)]
    [TestCase(7, 8, 3, false, true)]
    [TestCase(12, 12, 4, false, Description = "for sale from level 13 on")]
    [TestCase(12, 13, 4, true)]
    [TestCase(16, 17, 5, false, Description = "other horses are still to come")]
    public void whoNeedsAFineHorseIsSentToTheShopOnlyForOne(int levelBefore, int level, int grade, bool isForSale, bool isSold = false)
    {
        using var farm = new FarmVisit(level: levelBefore);
        UserDB player = farm.server.getDB<UserDB>(nameof(eDB.User));
        // The order matters: the shop is stocked at levelBefore, and only then does the level
        // rise, without new stock. In the case 12, 13, 4 a horse of grade 4 that came at level 12
        // becomes buyable at 13; at 12 it is still locked.
        player.setHorseShopResetUserLevel();
        FarmHorseController.getInstance().requestResetShopHorses(isFree: true);
        player.userLevel.level = level;
        // Does nothing unless isSold is set; then every shop horse of the wanted grade or better
        // is marked as sold, and the hand must point elsewhere.
        foreach (LocalMyHorse horse in ItemHelper.instance.getNormalShopHorseByEvent(eItemEvent.Shop).Where(horse => isSold && (int)horse.grade >= grade))
            horse.subEvent = eItemEvent.ShopSoldOut;
        farm.host.Run(1f);

        // Half of the players are told to breed in any case.
        RandomSource.Current = new RandomSource(Enumerable.Range(1, 50).First(static seed => new RandomSource(seed).Range(0, 100) < 50));
        MissionWay.go(eMission.GetHorse, 40 + grade);
        MissionHand hand = farm.host.World.FindComponent<MissionHand>()!;
        Assert.That(farm.host.RunUntil(() => hand.goal is not null, 11f), Is.True, "the hand finds nothing to point at");
        // The shop is recognised by the window above the goal, so any goal outside it counts as
        // being sent elsewhere.
        Assert.That(hand.goal!.Owner.GetComponentInParent<UIShopWindow>() is not null, Is.EqualTo(isForSale));
    }

    /// <summary>He turned back in the first lesson, and sees no chests yet.</summary>
    [Test]
    public void whoHasNotRacedYetIsLedThereForAChest()
    {
        using var farm = new FarmVisit(isNewcomer: true);
        // Puts the player in the middle of the farm lesson by hand: the manager is created first,
        // then the lesson is begun and moved to the step where he turned back.
        UITutorialManager.create(eTutorialType.None);
        UITutorialManager.instance.checkBegin(eTutorialType.Farm);
        UITutorialManager.instance.setCurrentId(eTutorialId.Tutorial_114);
        farm.host.Run(1f);
        MissionWay.go(eMission.OpenBox, 5);
        MissionHand hand = farm.host.World.FindComponent<MissionHand>()!;
        Assert.That(farm.host.RunUntil(() => hand.goal is not null, 15f), Is.True, "the hand finds nothing to point at");
    }

    [Test]
    public void nobodyIsSentToFeedAHorseThatCantEat()
    {
        using var farm = new FarmVisit();
        setCondition(farm, Define.MAX_CONDITION);
        farm.host.Run(1f);
        MissionWay.go(eMission.Condition, 4);
        // Here the full six seconds must pass without a goal. The hand itself may be missing,
        // which counts as no goal too.
        Assert.That(farm.host.RunUntil(() => farm.host.World.FindComponent<MissionHand>()?.goal is not null, 6f), Is.False);
        Assert.That(farm.host.CanTouch("Feed"), "the way must still lead to the stable");
    }

    private static void setCondition(FarmVisit farm, float condition)
    {
        // Changes the horses in the server's own data, all to the same value, so it does not
        // matter which of them the way chooses.
        foreach (LocalMyHorse horse in farm.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses())
            horse.condition = condition;
    }

    /// <summary>A house that stands already counts for a mission that comes later.</summary>
    [Test]
    public void whatWasBuiltBeforeCounts()
    {
        using var farm = new FarmVisit();
        farm.server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)eFarmHouse.Ground)!.level = 3;
        var player = farm.server.getDB<UserDB>(nameof(eDB.User));
        // Picks a main mission that asks for mission 24 at most three times, so that the level of
        // 3 set above already fulfils it.
        MainMissionRow row = GameTableHelper.instance.getTable<MainMissionTable>(eTable.MainMission).getRowList<MainMissionRow>()
            .First(static row => row.missionIds.Contains(24) && row.findMissionCount(24) <= 3);
        player.AddMainMission(row.id);
        LocalMission part = farm.server.request<S2C_GetMainMission>(new C2S_GetMainMission()).mainMissions
            .Find(mission => mission.id == row.id)!.localMissions.Find(static part => part.id == 24)!;
        // Progress stops at what is asked for: with a count of 2, a house of level 3 gives 2, not
        // 3.
        Assert.That(part.progress, Is.EqualTo(row.findMissionCount(24)));
    }

    /// <summary>The season pass, and above it a present now and then, grow towards the missions along the same edge.</summary>
    [Test]
    public void aWaitingPresentCoversNoMission()
    {
        using var visit = new FarmVisit();
        SceneObject overlay = visit.host.World.FindComponent<UIFarmMainMiddle>()!.Owner;
        overlay.Find("Side/Present")!.SetActive(true);
        // The present has just been switched on, so the layout needs some frames before its
        // corners can be measured.
        visit.host.Run(0.5f);

        // The season pass must be showing, for it pushes the present up; without it the comparison
        // below would not test the tightest case.
        Assert.That(overlay.Find("Side/Season")!.ActiveInHierarchy, Is.True);
        // The highest corner of the present's badge must stay below the lowest corner of the third
        // mission line.
        Assert.That(overlay.Find("Side/Present/Badge")!.Rect().GetWorldCorners().Max(static corner => corner.Y),
            Is.LessThan(overlay.Find("Missions/Lines/Mission3")!.Rect().GetWorldCorners().Min(static corner => corner.Y)));
    }
}
