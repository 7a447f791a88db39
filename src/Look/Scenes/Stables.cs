/*
 * Builds the scenes of the stable, the training ground and the farm on a farm that a local server
 * really creates. Each scene calls Show with a place, a menu and often an action. Show yields the
 * services, a camera and an Enter component; Enter signs in, lets Prepare change the databases
 * according to the state, saves them and loads the place. Once it is loaded, Later waits a moment
 * and runs the action, which opens the window. Changes made in Prepare are therefore part of what
 * the game loads, while changes made in an action touch only the running game.
 */
using Engine.Rendering;
using Engine.Scenes;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Scenery;
using Fernhoof.Start;
using Fernhoof.Training;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The places of the stable on a real farm. States, apart from each other: "foal" has one growing, "grown" a grown one,
/// "busy" a horse in training, "full" all rooms taken, "top" houses of the last level, "lesson" a first visit, "long" the
/// longest names, "poor" and "alone" what their names say.
/// </summary>
public static class Stables
{
    [SceneSource("stable/horses")]
    [States("new", "full", "busy", "tired", "foal", "top")]
    public static IEnumerable<SceneObject> Horses() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, null);

    [SceneSource("stable/foals")]
    [States("foal")]
    public static IEnumerable<SceneObject> Foals() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => Room.onFoalRoom());

    /// <summary>
    /// Asks for withFoal because Foal takes the first baby horse and would throw on a farm without
    /// one. No state is needed for that.
    /// </summary>
    [SceneSource("stable/growth")]
    public static IEnumerable<SceneObject> Growth() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () =>
    {
        Room.onFoalRoom();
        Room.openGrowthWindow(Foal.uuid);
    }, withFoal: true);

    [SceneSource("stable/mating")]
    [States("alone", "poor", "full", "foal", "lesson")]
    public static IEnumerable<SceneObject> Mating() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () =>
    {
        // With "alone" Prepare has deleted the stallion, and only the mating tab is chosen.
        // Otherwise the mating itself is begun.
        if (Stage.Has("alone"))
            Room.setTab(eHorseHouseTab.Mate);
        else
            Room.onHorseMating();
    });

    [SceneSource("stable/studs")]
    [States("hired", "poor")]
    public static IEnumerable<SceneObject> Studs() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () =>
    {
        Room.onHorseMating();
        // The mating window is looked up right after onHorseMating, which must have opened it;
        // otherwise the next call fails on null.
        UIMatingWindow mating = GameUIHelper.getInstance().getWindow<UIMatingWindow>(nameof(eResource.UIMatingWindow))!;
        // Skips the stud window and reports a choice as if it had been made there. The 5 stands
        // both for the table row and for the last argument, so change the two together.
        if (Stage.Has("hired"))
            mating.selectStudCallback(GameTableHelper.instance.getRow<MatingHorseRow>(eTable.MatingHorse, 5)!.createHorse(), eStudHorse.Buy, 5);
        else
            mating.openStudWindow();
    });

    /// <summary>
    /// The window gets fixed kinds and grades, so no mating has to take place. With "ready" the
    /// cool time is 0 and nothing is left to wait for; otherwise it comes from getCoolTime.
    /// </summary>
    [SceneSource("stable/in-foal")]
    [States("ready")]
    public static IEnumerable<SceneObject> InFoal() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIMatingResultWindowData
    {
        resourceId = eResource.UIMatingResultWindow,
        isInactiveCurrent = false,
        myHorseUuid = ItemHelper.instance.getMyHorseAll()[0].uuid,
        myHorseKindId = 1,
        studHorseKindId = 2,
        myHorseGrade = eHorseGrade.B,
        studHorseGrade = eHorseGrade.S,
        coolTime = Stage.Has("ready") ? 0 : TimeHelper.getCoolTime(5000),
    }));

    [SceneSource("stable/medicine")]
    public static IEnumerable<SceneObject> Medicine() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UICureWindowData
    {
        resourceId = eResource.UICureWindow,
        isInactiveCurrent = false,
        horseEvent = eItemEvent.Disease,
        isEnableShowAd = true,
    }));

    [SceneSource("stable/staff")]
    public static IEnumerable<SceneObject> Staff() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () =>
    {
        // Puts two helpers with the same id into ItemHelper only, each with its own uuid, and with
        // counts of 0 and 1. They have to be there before the mating window opens.
        for (int count = 0; count < 2; count++)
            ItemHelper.instance.add(new LocalNpc(LocalBaseItem.newUuid(), "") { id = 3111, parentsType = (int)eItem.Npc, childType = (int)eNpc.Mating, level = 1, count = count, grade = 2 });
        Room.onHorseMating();
    });

    [SceneSource("stable/stats")]
    public static IEnumerable<SceneObject> Stats() => Show(eScene.Training, eMainMenu.Training, static () =>
    {
        // Builds the list straight from its template and hangs it under the top safe area, without
        // opening the window it belongs to.
        SceneObject list = Templates.Build("UI/Prefab/UITrainSelectScrollView")!;
        UIHelper.setParent(UIHelper.instance.mainSafeAreaTop!, list, SetParentOption.notFullAndReset());
        LocalMyHorse horse = ItemHelper.instance.getMyHorseAll()[0];
        // The list is given only the horse's uuid, so the speed has to be set on the horse before
        // initialize.
        horse.stat.speed = 99f;
        list.GetComponent<UITrainSelectScrollView>()!.initialize(new UITrainSelectScrollView.Data { horseUuid = horse.uuid });
    });

    [SceneSource("stable/wait")]
    public static IEnumerable<SceneObject> Wait() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () =>
    {
        Room.onFoalRoom();
        // Works on the foal's uuid, which is why this scene also asks for withFoal.
        HorseSkips.openTimeReduceWindow(Foal.uuid, eResource.UIHorseTimeReduceWindow, null);
    }, withFoal: true);

    [SceneSource("stable/bubbles")]
    public static IEnumerable<SceneObject> Bubbles() => Show(eScene.Farm, eMainMenu.Farm, null);

    [SceneSource("stable/rings")]
    [States("busy")]
    public static IEnumerable<SceneObject> Rings() => Show(eScene.Training, eMainMenu.Training, null);

    /// <summary>
    /// Opens the window for the first slot of the training building. The building and at least one
    /// slot must exist, or the action throws.
    /// </summary>
    [SceneSource("stable/training")]
    [States("busy", "alone")]
    public static IEnumerable<SceneObject> Training() => Show(eScene.Training, eMainMenu.Training, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITrainingStartWindowData
    {
        resourceId = eResource.UITrainingStartWindow,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
        slotUuid = ItemHelper.instance.findBuildingByType(eFarmHouse.Trainning)!.slotList[0].uuid,
    }));

    [SceneSource("stable/list")]
    [States("full", "busy")]
    public static IEnumerable<SceneObject> List() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => FarmHorseController.getInstance().openHorseManage());

    [SceneSource("stable/who-trains")]
    [States("busy", "alone")]
    public static IEnumerable<SceneObject> WhoTrains() => Show(eScene.Training, eMainMenu.Training, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITrainSelectWindowData
    {
        resourceId = eResource.UITrainingSelectWindow,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
        slotUuid = ItemHelper.instance.findBuildingByType(eFarmHouse.Trainning)!.slotList[0].uuid,
    }));

    [SceneSource("stable/no-foal")]
    public static IEnumerable<SceneObject> NoFoal() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIMateFailWindowWindowData
    {
        resourceId = eResource.UIMateFailWindow,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
        gold = 12345,
    }));

    [SceneSource("stable/new-chances")]
    [States("poor")]
    public static IEnumerable<SceneObject> NewChances() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIMateChanceInitWindowData
    {
        resourceId = eResource.UIMateChanceInitWindow,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
        horseUuid = ItemHelper.instance.getMyHorseAll()[0].uuid,
    }));

    [SceneSource("stable/cure")]
    public static IEnumerable<SceneObject> Cure() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () =>
    {
        // The injury is set after the farm has loaded and just before the window opens, so the
        // server's databases don't know of it.
        ItemHelper.instance.getMyHorseAll()[0].itemEvent = eItemEvent.RaceInjury;
        HorseSkips.openTimeReduceWindow(ItemHelper.instance.getMyHorseAll()[0].uuid, eResource.UIHorseCureWindow, null);
    });

    [SceneSource("stable/off-to-training")]
    public static IEnumerable<SceneObject> OffToTraining() => Show(eScene.Training, eMainMenu.Training, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITrainingActionWindowData
    {
        resourceId = eResource.UITrainingActionWindow,
        posLayer = eUIPos.Top,
        isInactiveCurrent = false,
        trainingTypes = [eTraining.Speed, eTraining.Balance],
    }));

    [SceneSource("stable/feed")]
    [States("poor", "tired")]
    public static IEnumerable<SceneObject> Feed() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIFeedItemWindowData
    {
        resourceId = eResource.UIFeedItemWindow,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
        horseUuid = ItemHelper.instance.getMyHorseAll()[0].uuid,
    }));

    /// <summary>
    /// The states "quality" and "track" choose the kind of growth, "quality" winning if both are
    /// given; without them it is Grade.
    /// </summary>
    [SceneSource("stable/growth-shop")]
    public static IEnumerable<SceneObject> GrowthShop() => Show(eScene.HorseHouse, eMainMenu.HorseHouse, static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGrowthShopWindowData
    {
        resourceId = eResource.UIGrowthShopWindow,
        posLayer = eUIPos.MiddleTop,
        growthType = Stage.Has("quality") ? eGrowth.Quality : Stage.Has("track") ? eGrowth.Track : eGrowth.Grade,
        horseUuid = Foal.uuid,
    }), withFoal: true);

    /// <summary>
    /// Looked up anew at each use. It can be used only once the horse house has opened its window,
    /// so only from actions that Later runs.
    /// </summary>
    private static UIHorseRoomWindow Room => GameUIHelper.getInstance().getWindow<UIHorseRoomWindow>(nameof(eResource.UIHorseRoomWindow))!;

    /// <summary>
    /// The first baby horse. It throws when there is none, so a scene that uses it passes withFoal.
    /// </summary>
    private static LocalMyHorse Foal => ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Baby)[0];

    /// <summary>
    /// The parts come in the order they are needed: tables and an empty preference store first,
    /// then the services, and Enter last, because its OnStart asks for the server. As an iterator
    /// it does nothing until the scene is read.
    /// </summary>
    private static IEnumerable<SceneObject> Show(eScene place, eMainMenu menu, Action? then, bool withFoal = false)
    {
        ShownTables.Read();
        // Kept in memory, so a scene neither finds the preferences of an earlier run nor leaves
        // any behind.
        PreferenceStore.Current = new MemoryPreferenceStore();
        foreach (SceneObject service in GameServices.build())
            yield return service;
        yield return new SceneObject("Eye") { Components = [new Camera()] };
        yield return new SceneObject("Enter") { Components = [new Enter(place, menu, then, withFoal)] };
    }

    private sealed class Enter(eScene place, eMainMenu menu, Action? then, bool withFoal) : Component
    {
        protected override void OnStart()
        {
            GameServer server = GameServer.getInstance();
            server.initialize(Crypto.empty());
            // The farm is created before the login, and Prepare follows both since it changes
            // horses, houses and money that must already exist.
            server.request<S2C_FirstBorn>(new C2S_FirstBorn());
            server.request<S2C_Login>(new C2S_Login());
            Prepare(server, withFoal);
            // Saved after Prepare and before the place loads, so that the changed farm is the one
            // written.
            server.saveUsedDBs();
            if (Stage.Has("lesson"))
                UITutorialManager.create(eTutorialType.HorseHouse);
            // The farm has its own way of loading, which uses neither the menu nor the action. A
            // scene at the farm should pass null for the action, as Bubbles does.
            if (place == eScene.Farm)
                server.requestGetPlayFarmAndLoadFarmScene();
            else
                GameMsgHelper.post(new LoadFarmSceneMsg(place, menu, () => Later.Run(then)));
        }

        /// <summary>
        /// Applies the states one by one, so several can be combined as in "full,poor". The order
        /// matters: mating needs the stallion that "alone" deletes afterwards, and "long" should
        /// also reach the horses added before it.
        /// </summary>
        private static void Prepare(GameServer server, bool withFoal)
        {
            var horses = server.getDB<HorseDB>(nameof(eDB.Horse));
            // A list of its own, so horses added below don't change which one is first. The horses
            // in it are not copied, so what is set on mine[0] is set on the horse that the
            // database handed out.
            List<LocalMyHorse> mine = [.. horses.horses.getHorses()];
            server.getDB<UserDB>(nameof(eDB.User)).userLevel.level = Stage.Has("new") ? 1 : 5;
            if (Stage.Has("top"))
            {
                // The last level differs by kind of house, so it is asked for by each house's
                // childType.
                var levels = GameTableHelper.instance.getItemBuildingTable();
                server.getDB<FarmDB>(nameof(eDB.Farm)).farms.getBuildings().ForEach(house => house.level = levels.findMaxLevel(house.childType));
            }

            if (Stage.Has("full"))
            {
                var house = server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)eFarmHouse.HorseHouse)!;
                // Adds just the rooms missing to ten: a house with 4 gets 6 more. The eight kinds
                // below then fill it up beside the horses already there.
                house.addSlot(10 - house.slot);
                // Each horse is a copy of the first one with another kind and a new uuid, as two
                // horses with one uuid could not be told apart.
                int[] kinds = [4014, 4024, 4031, 4032, 4033, 4013, 4022, 4021];
                foreach (int kind in kinds)
                    horses.createHorse(new LocalMyHorse(mine[0]) { uuid = LocalBaseItem.newUuid(), id = kind }, false);
            }

            // The flag and the states "foal" and "grown" all lead to this one request. It takes
            // the first mare and the first stallion, and throws if either is missing.
            if (withFoal || Stage.Has("foal") || Stage.Has("grown"))
            {
                server.request<S2C_Mating>(new C2S_Mating
                {
                    femaleUuid = mine.Find(static horse => horse.gender == eGender.Female)!.uuid,
                    maleUuid = mine.Find(static horse => horse.gender == eGender.Male)!.uuid,
                });
            }

            if (Stage.Has("long"))
            {
                // Reads the horses anew instead of using mine, so the copies made for "full" get
                // the long name as well.
                foreach (LocalMyHorse horse in horses.horses.getHorses())
                    (horse.name, horse.grade, horse.quality) = ("Wandering Thunderstorm", eHorseGrade.SSS, eHorseQuality.S);
            }

            if (Stage.Has("alone"))
            {
                string stallion = mine.Find(static horse => horse.gender == eGender.Male)!.uuid;
                // The stallion is removed from the horses and from the items, since both databases
                // hold an entry under its uuid. Only the first stallion goes, so the copies made
                // for "full" stay.
                horses.deleteHorse(stallion);
                server.getDB<ItemDB>(nameof(eDB.Item)).delete(stallion);
            }

            // Comes after the mating request, so the farm opens with exactly 20 gold whatever
            // happened before.
            if (Stage.Has("poor"))
                server.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count = 20;
            // The first horse gets the event TrainingDone; no training is requested from the
            // server.
            if (Stage.Has("busy"))
                mine[0].itemEvent = eItemEvent.TrainingDone;
            if (Stage.Has("tired"))
                mine[0].condition = 34f;
        }
    }

    /// <summary>Runs something when the screens have settled.</summary>
    private sealed class Later(Action then) : Component
    {
        /// <summary>
        /// Seconds left to wait. With frames of 0.25 seconds it goes 0.35, 0.10, -0.15, and the
        /// action runs in the third.
        /// </summary>
        private float m_wait = 0.6f;

        /// <summary>
        /// Called when the place has loaded, so World.Current is the world the action will work in.
        /// Without an action nothing is added.
        /// </summary>
        public static void Run(Action? then)
        {
            if (then is not null)
                World.Current.Add(new SceneObject("Later") { Components = [new Later(then)] });
        }

        protected override void OnUpdate()
        {
            m_wait -= Time.Delta;
            if (m_wait > 0f)
                return;

            // Destroyed before the action runs, so the action is not started a second time, even
            // if it throws.
            Owner.Destroy();
            then();
        }
    }
}
