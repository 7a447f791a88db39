/*
 * Takes the player to the place where a mission can be worked on. `go` reads the mission's first
 * value as its target, lets `MissionHand` point at it, and then picks a way by the kind of
 * mission. Most ways end in `load`, which posts a scene change with an optional callback and tab,
 * or in `goShop`, which asks the server for the farm and a shop category; some open a window
 * straight away. The helpers below choose between places by the state of the player's horses and
 * buildings.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>Where each kind of mission is worked on.</summary>
public static class MissionWay
{
    /// <summary>Of a hundred who look for a horse, this many are sent to the shop if it has one; the others breed one.</summary>
    private const int ShopShare = 51;

    private static GameUIHelper windows => GameUIHelper.getInstance();

    public static void go(eMission kind, int missionId)
    {
        // A newcomer sees his chests only after his first race.
        if (kind == eMission.OpenBox && World.Current.FindComponent<UIFarmWays>() is { step: < UIFarmWays.AfterLesson })
            kind = eMission.AnyRace;

        // A mission without a row gets target 0. What the number means depends on the kind: a
        // building for upgrades and expansions, a race id for single races.
        int target = GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, missionId)?.missionValue[0] ?? 0;
        // Comes after the swap to `AnyRace` above, so the hand points to the races as well, and
        // before any scene change is asked for.
        MissionHand.point(kind, target);
        switch (kind)
        {
            case eMission.AnyRace or eMission.GetRaceReward or eMission.RaceLength:
                load(eScene.BeforeRacing, eMainMenu.Race);
                break;
            case eMission.BuyHorse:
                goShop(eScene.Store, eShopCategory.Horse);
                break;
            case eMission.SellHorse or eMission.RentHorse or eMission.CureHorse:
                load(eScene.HorseHouse, eMainMenu.HorseHouse);
                break;
            case eMission.Condition:
                load(eScene.HorseHouse, eMainMenu.HorseHouse, callback: tellWhoIsFed);
                break;
            case eMission.MatingHorse:
                goMatingHorse();
                break;
            // Someone already on the farm matches no case here: the scene stays and only the hand
            // shows the way.
            case eMission.OpenBox when GameSceneHelper.getInstance().subScene != eScene.Farm:
                goShop(eScene.Farm, eShopCategory.Currency);
                break;
            case eMission.ItemUpgarde:
                // The tab is switched in a callback handed over with the scene change, since the
                // message is meant for the box window of that scene.
                load(eScene.CustomRoom, eMainMenu.Collect,
                    callback: static () => windows.sendMessageUI(eResource.UIBoxWindow, eMessageUI.ChangeTab, 2));
                break;
            case eMission.Training:
                load(eScene.Training, eMainMenu.Training);
                break;
            case eMission.BuildUpgarde:
                goUpgrade((eFarmHouse)target);
                break;
            case eMission.BuildExpansion:
                goExpansion((eFarmHouse)target);
                break;
            // The roll comes first, so the server is asked about a horse for sale only when it is
            // below 51: 50 asks, 51 does not. A failed roll or no horse for sale falls to the next
            // case, the horse house.
            case eMission.GetHorse when RandomSource.Current.Range(0, 100) < ShopShare && GameServer.getInstance().isHorseForSale(target):
                goShop(eScene.Store, eShopCategory.Horse);
                break;
            case eMission.GetHorse:
                load(eScene.HorseHouse, eMainMenu.HorseHouse);
                break;
            case eMission.Potential:
                checkPotential();
                break;
            case eMission.SingleRace or eMission.SingleRaceRank:
                goRace(target);
                break;
            case eMission.FarmIncome:
                windows.openFarmStatusWindow(null);
                break;
        }
    }

    /// <summary>
    /// Callers that name no tab get the horse house's own tab, also for scenes other than the horse
    /// house.
    /// </summary>
    private static void load(eScene scene, eMainMenu menu, eHorseHouseTab tab = eHorseHouseTab.HorseHouse, Action? callback = null) =>
        GameMsgHelper.post(new LoadFarmSceneMsg(scene, menu, callback, null, tab));

    private static void goShop(eScene scene, eShopCategory category) =>
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene(eResource.None, scene, category, null);

    /// <summary>
    /// Only buildings other than `None` and `Ground` have an upgrade window; those two lead to the
    /// player's info and the farm's status.
    /// </summary>
    private static void goUpgrade(eFarmHouse kind)
    {
        if (kind == eFarmHouse.None)
            windows.openPlayerInfoWindow();
        else if (kind == eFarmHouse.Ground)
            windows.openFarmStatusWindow(null);
        else
            FarmHorseController.getInstance().openUpgradeBuildingWindow(kind);
    }

    /// <summary>
    /// A kind that is not listed does nothing.
    /// </summary>
    private static void goExpansion(eFarmHouse kind)
    {
        switch (kind)
        {
            case eFarmHouse.HorseHouse:
                load(eScene.HorseHouse, eMainMenu.HorseHouse);
                break;
            case eFarmHouse.Trainning:
                load(eScene.Training, eMainMenu.Training);
                break;
            case eFarmHouse.FoalHouse:
                load(eScene.HorseHouse, eMainMenu.HorseHouse, eHorseHouseTab.FoalHouse);
                break;
            case eFarmHouse.Ground:
                windows.openFarmStatusWindow(null);
                break;
        }
    }

    /// <summary>Where nobody can eat the hand has nothing to point at.</summary>
    private static void tellWhoIsFed()
    {
        // `TrueForAll` also holds for an empty list, so a player without grown horses gets the
        // message too.
        if (ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult).TrueForAll(static horse => horse.condition >= Define.MAX_CONDITION))
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_condition_max"), true));
    }

    /// <summary>A full foal house has to be seen to before there can be another foal.</summary>
    private static void goMatingHorse()
    {
        int foals = ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Baby).Count;
        // A house with 2 slots and 2 foals has no room, as 2 > 2 is false, and the foal tab opens;
        // with 1 foal the mating tab does. No foal house at all counts as no room.
        bool isRoom = ItemHelper.instance.findBuildingByType(eFarmHouse.FoalHouse) is { } house && house.slot > foals;
        load(eScene.HorseHouse, eMainMenu.HorseHouse, isRoom ? eHorseHouseTab.Mate : eHorseHouseTab.FoalHouse);
    }

    /// <summary>To a horse with a talent to awaken; races bring the next one.</summary>
    private static void checkPotential()
    {
        // The first grown horse that is ready is taken; its uuid is kept for the callback that
        // opens its profile.
        if (ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult).Find(static horse => horse.subEvent == eItemEvent.ReadyPotential) is not { } ready)
        {
            load(eScene.BeforeRacing, eMainMenu.Race);
            return;
        }

        load(eScene.HorseHouse, eMainMenu.HorseHouse, callback: () => windows.openGameWindow<UIWindow>(new UIHorseProfileWindowData
        {
            resourceId = eResource.UIHorseProfileWindow,
            horse_uuid = ready.uuid,
        }));
    }

    private static void goRace(int raceId)
    {
        GameTableHelper tables = GameTableHelper.instance;
        // The race names its tournament and the tournament its world, so both rows are needed. If
        // either is missing nothing is loaded.
        if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race
            || tables.getRow<TournamentRow>(eTable.Tournament, race.tournamentId) is not { } tournament)
        {
            return;
        }

        // Uses `RaceAuto` instead of `Race` and sends world, tournament and race along, so that
        // the target is this one race and not just the map. The scene to come back from is read
        // now, before the change.
        GameMsgHelper.post(new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.RaceAuto, null, new GameCutSceneHelper.cutSceneData
        {
            m_curCutScene = eCutScene.None,
            m_prevScene = GameSceneHelper.getInstance().subScene,
            m_worldId = tournament.worldId,
            m_tourId = tournament.id,
            m_raceId = race.id,
        }));
    }
}
