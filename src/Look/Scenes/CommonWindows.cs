/*
 * Opens the shared boxes, notices, loaders and help windows one at a time, with sample content.
 * Each scene passes a callback to Stage.Show, or to FarmStage.Show for the sale of a horse; the
 * callback first prepares the game state that the window reads, then opens it. Title, Body and
 * Text pick the usual, longest or empty wording from the state, and several scenes switch to very
 * large numbers with "long" as well. Message boxes about a building, a horse or a price go through
 * Open, which fills in the fields they have in common.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Jobs;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Services;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>The boxes, notices and windows that all screens share. The state "long" shows the longest texts, "empty" none.</summary>
public static class CommonWindows
{
    private const string LongTitle = "The Golden Cup of the Seven Valleys";
    private const string LongBody =
        "Her training is not over yet, and the smith says that the left hind shoe will not last another week. If she leaves now, all that she has learned "
        + "since Tuesday is lost, and nobody will give it back. Do you really want to let her go, with all her ribbons, her blanket and her favourite bucket?";

    private static GameUIHelper Windows => GameUIHelper.getInstance();

    private static string Title(string usual) => Text(usual, LongTitle);

    private static string Body(string usual) => Text(usual, LongBody);

    /// <summary>
    /// "long" is tested first, so it wins when the state holds both words. Title and Body come
    /// through here, so a new wording state needs adding just once.
    /// </summary>
    private static string Text(string usual, string longest) => Stage.Has("long") ? longest : Stage.Has("empty") ? "" : usual;

    [SceneSource("window/box")]
    public static IEnumerable<SceneObject> Box() => Stage.Show(static () =>
        Windows.openCenterMsgBox(Title("Notice"), Body("The season is over. Thank you for a wonderful summer!")));

    [SceneSource("window/question")]
    public static IEnumerable<SceneObject> Question() => Stage.Show(static () => Windows.openQuitMsgBox());

    /// <summary>What an error that nobody dealt with shows.</summary>
    [SceneSource("window/error")]
    public static IEnumerable<SceneObject> Error() => Stage.Show(static () =>
    {
        // The helper has to be initialised before the error is logged, because nothing here opens
        // a window: logging the exception is what sets it off.
        GameExceptionHelper.instance.initialize(GameSettings.instance.app.helpMailAddress, Crypto.empty());
        Engine.Diagnostics.Log.Error("Look", new InvalidOperationException("A shoe is missing."));
    });

    /// <summary>
    /// The title stays the same in all states; just the body follows "long" and "empty". The uuid
    /// ties the box to the stable whose slots it is about.
    /// </summary>
    [SceneSource("window/slots")]
    public static IEnumerable<SceneObject> Slots() => Stage.Show(static () => Open<UIGameMsgBox>(eResource.UIMsgBoxCommonWithClose, new UIMsgBoxData
    {
        title = StringHelper.get("common_notice"),
        body = Body(StringHelper.get("system_horse_slotmax")),
        left = StringHelper.get("common_manage"),
        right = StringHelper.get("common_expansion"),
        uuid = Building(eFarmHouse.HorseHouse).uuid,
    }));

    /// <summary>
    /// The amount is passed as finished text, so the separators in the long one are part of the
    /// string and no formatting is tested here.
    /// </summary>
    [SceneSource("window/present")]
    public static IEnumerable<SceneObject> Present() => Stage.Show(static () =>
        Windows.openCenterMsgBoxTop(Title(StringHelper.get("common_get_reward")), Text("50", "1,234,567,890"), eResource.UIMsgBoxGet, null));

    /// <summary>State "none": no break is on offer.</summary>
    [SceneSource("window/ads")]
    public static IEnumerable<SceneObject> Ads() => Stage.Show(static () =>
    {
        // Must come before the box opens, so that the ad helper is already initialised when the
        // box is built.
        OfferBreaks();
        Windows.openAdsMsgBox("common_item_refresh_msg", eCurrency.Gem, Stage.Has("long") ? 1234567890 : 15, null);
    });

    [SceneSource("window/notice")]
    public static IEnumerable<SceneObject> Notice() => Stage.Show(static () =>
        Windows.openCenterMsgBox(Title("Notice"), Body("The smith is back on Monday."), eResource.UIAttNotiWindow, null));

    /// <summary>State "many": after several in a row.</summary>
    [SceneSource("window/break")]
    [States("many")]
    public static IEnumerable<SceneObject> Break() => Stage.Show(static () => UISponsorBreak.open().seconds = Stage.Has("many") ? 8f : UISponsorBreak.Seconds);

    [SceneSource("window/purchase")]
    public static IEnumerable<SceneObject> Purchase() => Stage.Show(static () => UITestPurchase.open(Title("Purse of gems"), 99));

    /// <summary>State "some": there are others. State "quit": the player wants to leave.</summary>
    [SceneSource("window/more-games")]
    [States("some", "quit")]
    public static IEnumerable<SceneObject> MoreGames() => Stage.Show(static () =>
    {
        // "quit" loads the sample games too, since the window for leaving is shown with other
        // games in it. With neither word the manager keeps what it has, and the window opens on
        // that.
        if (Stage.Has("some") || Stage.Has("quit"))
        {
            CrossAppManager.instance.buildType = CrossAppManager.BuildType.NetworkTest;
            // Stands in for the downloaded list: one main game with a local icon and three
            // ordinary ones, of which the first is marked as newly updated.
            CrossAppManager.instance.SetRawJson("""
                {
                  "ver": 1,
                  "mainData": { "title": "Harbour Kites", "desc": "Build kites and win the autumn wind.", "iconLocalFileName": "bot_leader_0" },
                  "normalDatas": [{ "title": "Beehive Lane", "newUpdate": true }, { "title": "Small Lighthouse" }, { "title": "Tin Train" }]
                }
                """);
        }

        Windows.openGameWindow<UIWindow>(new UILandScapeControllerData { resourceId = eResource.UICrossAppWindow, isQuit = Stage.Has("quit") });
    });

    /// <summary>
    /// Opened by name and prefab path instead of by resource id, so the class and its prefab must
    /// keep the same name.
    /// </summary>
    [SceneSource("window/foal-name")]
    public static IEnumerable<SceneObject> FoalName() => Stage.Show(static () => Windows.openWindow<UIWindow>(new UIFoalNamingWindowData
    {
        name = nameof(UIFoalNamingWindow),
        resPath = $"UI/Prefab/{nameof(UIFoalNamingWindow)}",
    }));

    /// <summary>
    /// Open may return null, but setCurrency is called on its result at once, so this scene relies
    /// on the box having been created.
    /// </summary>
    [SceneSource("window/price")]
    public static IEnumerable<SceneObject> Price() => Stage.Show(static () =>
        Open<UIGameMsgBoxCurrency>(eResource.UIMsgBoxCurrency, new UIMsgBoxData { title = Title("New missions"), body = Body("Draw new missions for today?") })!
            .setCurrency(eCurrency.Gem, Stage.Has("long") ? 1234567890 : 5));

    /// <summary>States: "locked" needs a higher level, "open" has it, "full" has no more room to grow.</summary>
    [SceneSource("window/expansion")]
    [States("open", "full")]
    public static IEnumerable<SceneObject> Expansion() => Stage.Show(static () =>
    {
        // The building found here is changed in place and the box gets just its uuid, so slot and
        // level must be set before Open is called. "full" is tested before "locked" and wins if
        // both are given.
        LocalBuilding house = Building(eFarmHouse.HorseHouse);
        if (Stage.Has("full"))
            house.slot = 1000;
        else if (Stage.Has("locked"))
            house.slot = GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable).findMaxSlotCount(house.childType) - 1;
        // The state is part of the loop condition, so without "open" there is no pass at all. With
        // it, five requests each send 5000 experience, to lift the user past the level that the
        // expansion asks for.
        for (int level = 0; Stage.Has("open") && level < 5; level++)
            GameServer.getInstance().request<S2C_SetUserLevel>(new C2S_SetUserLevel { userLevel = new LevelExp(0, 5000) });
        Open<UIMsgBox>(eResource.UIMsgBoxExpansion, new UIMsgBoxData { title = Title(StringHelper.get("common_expansion")), body = Body(StringHelper.get("system_slot_expansion")), uuid = house.uuid });
    });

    /// <summary>States: "locked" needs a higher level, "full" is the last level.</summary>
    [SceneSource("window/upgrade")]
    [States("locked", "full")]
    public static IEnumerable<SceneObject> Upgrade() => Stage.Show(static () =>
    {
        LocalBuilding house = Building(eFarmHouse.Trainning);
        // The highest level comes from the building table, so the two states stay right when
        // levels are added: with a top level of 10, "full" sets 10 and "locked" sets 9.
        int most = GameTableHelper.instance.getItemBuildingTable().findMaxLevel(house.childType);
        if (Stage.Has("full"))
            house.level = most;
        else if (Stage.Has("locked"))
            house.level = most - 1;
        Open<UIMsgBox>(eResource.UIGameMsgBoxUpgrade, new UIMsgBoxData { title = Title(StringHelper.get(150)), body = Body(StringHelper.get("system_upgrade_training")), uuid = house.uuid });
    });

    [SceneSource("window/sell")]
    public static IEnumerable<SceneObject> Sell() => FarmStage.Show(static () =>
    {
        LocalMyHorse horse = ItemHelper.instance.getMyHorseAll()[0];
        // Changed before the price is looked up below, so that price and window both see the horse
        // with its long name and top grade.
        if (Stage.Has("long"))
            (horse.name, horse.grade) = ("Wandering Thunderstorm", eHorseGrade.SSS);
        // A horse without a sell price is shown at 0. The body has no long version, so "long"
        // shows in the title and in the horse itself.
        Open<UIMsgBox>(eResource.UIGameMsgBoxSellHorse, new UIMsgBoxData
        {
            title = Title(StringHelper.get("system_horse_sell", HorsePrices.findSellPrice(horse) ?? 0)),
            body = Stage.Has("empty") ? "" : StringHelper.get("system_horse_female"),
            uuid = horse.uuid,
        });
    });

    /// <summary>State "free" has free skips left.</summary>
    [SceneSource("window/skip")]
    [States("free")]
    public static IEnumerable<SceneObject> Skip() => Stage.Show(static () =>
    {
        // Skipping can be paid for with a break as well, so the state "none" works here as it does
        // for the ads box.
        OfferBreaks();
        Windows.openGameWindow<UIWindow>(new UITimeReduceWindowData
        {
            resourceId = eResource.UITimeReduceWindow,
            title = Title("Skip the wait"),
            body = Body("New missions arrive in two hours. Have them now?"),
            currencyType = eCurrency.Gem,
            currencyValue = Stage.Has("long") ? 1234567890 : 5,
            freeCount = Stage.Has("free") ? 2 : 0,
            freeTitleText = Text("Free skip", "Today's free skips"),
            currencyText = Text("Right now", "Everything right now"),
        });
    });

    /// <summary>The state is the page: track, preference, quality, stat, mating, horseshoe.</summary>
    [SceneSource("window/help")]
    [States("preference", "quality", "stat", "mating", "horseshoe")]
    public static IEnumerable<SceneObject> Help() => Stage.Show(static () =>
    {
        // Case does not matter, so "mating" finds its page whatever the casing in the enum. An
        // empty or unknown state makes TryParse fail and leaves the page at the enum's zero value,
        // which is why the result can be ignored.
        _ = Enum.TryParse(LookOptions.Current.State, ignoreCase: true, out UIHelpWindow.ePage page);
        new UIHelpButton { m_page = page }.openHelpWindow();
    });

    [SceneSource("window/talents")]
    public static IEnumerable<SceneObject> Talents() => Stage.Show(static () =>
        Windows.openGameWindow<UIWindow>(new UIPotentialGuideWindowData { resourceId = eResource.UIPotentialGuideWindow, horseGrade = eHorseGrade.B }));

    [SceneSource("window/toast")]
    public static IEnumerable<SceneObject> Toast() => Stage.Show(static () => Windows.showToast(null, Body("Well done! A mission is complete."), isPositive: true));

    /// <summary>
    /// The usual text is empty here, so the wait sign shows words just with "long".
    /// </summary>
    [SceneSource("window/wait")]
    public static IEnumerable<SceneObject> Wait() => Stage.Show(static () => UIScene.instance()!.setActiveWait(true, Text("", LongTitle)));

    [SceneSource("window/top")]
    public static IEnumerable<SceneObject> Top()
    {
        // Built before Stage.Show because it is handed over as part of the stage and also used in
        // the callback. That is why this lambda captures a variable and cannot be static like the
        // others.
        UITop top = UITop.build();
        return Stage.Show(
            () =>
            {
                top.setLevel(new LevelExp(Stage.Has("long") ? 50 : 3, 40));
                top.setCondition(87f);
                // The long amount does not fit in an int; it tests the width of the label as well
                // as the number type on the way there.
                top.setGold(Stage.Has("long") ? 987_654_321_000 : 12450);
                top.setGem(Stage.Has("long") ? 99_999 : 86);
                UIGetUpItemEventObject.create(default, 1, 1500);
                UIClickHand.create(UIHelper.instance.mainSafeAreaTop!, new(2f, -1f, 0f), UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle)!.setActive(true);
            },
            top);
    }

    /// <summary>The interface of the stall, with the gauge of a newborn foal.</summary>
    [SceneSource("window/stall")]
    public static IEnumerable<SceneObject> Stall() => Stage.Show(
        static () =>
        {
            // The second argument below builds the stall scene in place of the usual one, and the
            // callback then fetches that same scene by type. It is initialised before the gauge is
            // loaded, and the gauge is loaded before feeding fills it.
            var scene = UIScene.instance<UIStallScene>()!;
            scene.initialize();
            scene.loadLevelGauge();
            scene.feeding(200f);
        },
        static ground => UIPartTimeJobScene.build(new UIStallScene(), ground));

    [SceneSource("window/cutscene")]
    public static IEnumerable<SceneObject> CutScene() => Stage.Show(static () =>
        Windows.openGameWindow<UIWindow>(new UICutSceneSkipWindowData { resourceId = eResource.UICutSceneSkipWindow, posLayer = eUIPos.Top }));

    [SceneSource("window/loading")]
    public static IEnumerable<SceneObject> Loading() => Stage.Show(static () => ShowLoader("UI/Prefab/UIGameSceneLoader"));

    /// <summary>The sheet at its end comes with the state "end"; with "number" it has that of the player's horse.</summary>
    [SceneSource("window/loading-race")]
    public static IEnumerable<SceneObject> LoadingRace() => Stage.Show(static () => ShowLoader("UI/Prefab/UIRaceSceneLoader"));

    /// <summary>
    /// Everything after the creation waits in the callback of fadeOut, so progress and title are
    /// set when that fade calls back. The cast needs the race loader, so the state "number" belongs
    /// to window/loading-race alone.
    /// </summary>
    private static void ShowLoader(string path)
    {
        UISceneLoader screen = UISceneLoader.create(path)!;
        screen.fadeOut(() =>
        {
            screen.setProgress(0.6f);
            screen.setTitle(StringHelper.get("common_load_data"));
            if (Stage.Has("end"))
                screen.fadeIn();
            if (Stage.Has("number"))
                ((UIRaceSceneLoader)screen).initialize(12);
        });
    }

    /// <summary>
    /// Initialises the ad helper unless the state says "none"; the windows for ads and for skipping
    /// both call it first.
    /// </summary>
    private static void OfferBreaks()
    {
        if (!Stage.Has("none"))
            GameAdHelper.getInstance().initialize(AdSettings.instance, null);
    }

    /// <summary>
    /// Expects the building to exist: the result is used without a null check by the scenes that
    /// change its slot or level.
    /// </summary>
    private static LocalBuilding Building(eFarmHouse kind) => ItemHelper.instance.findBuildingByType(kind)!;

    /// <summary>
    /// Completes the data for a message box and opens it. The name comes from the enum member and
    /// the path from the resource table, so a new box needs an entry in both. Fields set here
    /// overwrite what the caller put in them, while title, body, buttons and uuid pass through.
    /// </summary>
    private static T? Open<T>(eResource resource, UIMsgBoxData data)
        where T : UIMsgBox
    {
        data.name = resource.ToString();
        data.resPath = GameTableHelper.instance.getResourcePath((int)resource)!;
        data.type = UIMsgBox.eType.OkCancel;
        data.isInactiveCurrent = false;
        data.isMsgBox = true;
        return Windows.openMsgBoxWithData<T>(data);
    }
}
