/*
 * Sets up the farm's progress windows for viewing, one scene for each window or set of buttons. A
 * scene hands FarmStage.Show a function that first brings the game's data into the wanted
 * condition, through server requests or by writing to the databases directly, and then opens the
 * window. The words read with Stage.Has choose between variants of that data. The order inside
 * each function matters, because a window opened first would meet data that is not yet prepared.
 * SetPlayerLevel is shared by the scenes that depend on the player's level.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>What the farm's own buttons open: options, missions, daily gifts, buildings.</summary>
public static class ProgressWindows
{
    /// <summary>
    /// Each text becomes both the display name and the instance id of a present, so the texts have
    /// to differ from one another.
    /// </summary>
    private static readonly string[] s_presents = ["Gold League, season 12", "For the founders of the Midsummer Riding and Breeding Club", "Sorry!"];

    /// <summary>
    /// Asks for the instance on each use, so that none is fetched or kept when this class is first
    /// touched.
    /// </summary>
    private static GameUIHelper Windows => GameUIHelper.getInstance();

    /// <summary>State "save" points at the saving of the game.</summary>
    [SceneSource("window/options")]
    [States("save")]
    public static IEnumerable<SceneObject> Options() => FarmStage.Show(static () => Windows.openOptionWindow(isHighlightCloud: Stage.Has("save")));

    /// <summary>State "done" has one that can be claimed, "long" the longest list.</summary>
    [SceneSource("window/missions")]
    [States("done", "long")]
    public static IEnumerable<SceneObject> Missions() => FarmStage.Show(static () =>
    {
        // The missions are refreshed before the list is replaced and before progress is reported,
        // so the refresh does not come after the prepared data.
        FarmHorseController.getInstance().requestRefreshMission();
        if (Stage.Has("long"))
        {
            // Sorts by the number of missions in a row and, where that is equal, by the length of
            // the translated name. The six rows at the front therefore have the most steps.
            MainMissionRow[] longest = [.. GameTableHelper.instance.getTable<MainMissionTable>(eTable.MainMission).getRowList<MainMissionRow>()
                .OrderByDescending(static row => row.missionIds.Count).ThenByDescending(static row => StringHelper.get(row.nameId).Length)];
            // The list is emptied and refilled in place and is not written back, so this relies on
            // GetMainMissions handing out the list that the game itself uses.
            List<LocalMainMission> open = GameServer.getInstance().getDB<UserDB>(nameof(eDB.User)).GetMainMissions();
            open.Clear();
            open.AddRange(longest.Take(6).Select(static row => new LocalMainMission(row.id)));
        }

        // Reported after the list has been replaced, so that with both states the progress comes
        // after the long list is in place.
        if (Stage.Has("done"))
            GameServer.getInstance().requestProgressMission(eMission.AnyRace, 1, 1, false);
        Windows.openMissionWindow(0);
    });

    /// <summary>The farm's buttons, with a mission that can be claimed and a hand that shows where.</summary>
    [SceneSource("window/badges")]
    public static IEnumerable<SceneObject> Badges() => FarmStage.Show(static () =>
    {
        FarmHorseController.getInstance().requestRefreshMission();
        GameServer.getInstance().requestProgressMission(eMission.AnyRace, 1, 1, false);
        LocalBuilding farm = ItemHelper.instance.findBuildingByType(eFarmHouse.Ground)!;
        // The farm house and the first horse get their finished events before the two prefabs are
        // built, so the buttons find them when they start.
        farm.itemEvent = eItemEvent.OpenDone;
        ItemHelper.instance.getMyHorseAll()[0].horseEvent = eItemEvent.TrainingDone;
        Templates.Build("UI/Prefab/UIFarmMain")!.SetParent(Windows.mainSafeArea, keepWorld: false);
        Templates.Build("UI/Prefab/UIFarmMainBottom")!.SetParent(Windows.mainSafeArea, keepWorld: false);
    });

    /// <summary>State "later": one gift and one mission taken, the other done, and the chest full.</summary>
    [SceneSource("window/quests")]
    [States("later")]
    public static IEnumerable<SceneObject> Quests() => FarmStage.Show(static () =>
    {
        GameServer server = GameServer.getInstance();
        if (Stage.Has("later"))
        {
            // The status is asked for before any progress is reported, and the rewards are claimed
            // only after the progress, since a claim needs something that is done.
            server.request<S2C_GetQuestStatus>(new C2S_GetQuestStatus());
            foreach (eMission kind in Enum.GetValues<eMission>())
            {
                // Sends ten reports of 5000 for each kind of mission, one request at a time.
                for (int i = 0; i < 10; i++)
                    server.requestProgressMission(kind, 5000, 1, false);
            }

            // One request takes one gift and the next takes one mission reward. The chest is
            // filled afterwards by 1000 points of its own, apart from what the missions give.
            server.request<S2C_ReceiveDailyReward>(new C2S_ReceiveDailyReward());
            server.request<S2C_ReceiveDailyMissionReward>(new C2S_ReceiveDailyMissionReward());
            server.request<S2C_DebugAddBoxExp>(new C2S_DebugAddBoxExp { boxExp = 1000 });
        }

        Windows.openQuestWindow(isQueue: false);
    });

    /// <summary>State "later": on the fourth day, with two gifts taken.</summary>
    [SceneSource("window/login")]
    [States("later")]
    public static IEnumerable<SceneObject> Login() => FarmStage.Show(static () =>
    {
        // The states are changed on the answer's own reward entries, inside the callback. Without
        // "later" the answer stays as the server gave it.
        GameServer.getInstance().requestGetLoginRewardStatus(static s2c =>
        {
            if (!Stage.Has("later"))
                return;

            int day = 0;
            // Days 0 and 1 become Complete, days 2 and 3 Possible, and from day 4 on nothing is
            // touched. A shorter list ends the loop through MoveNext.
            for (var days = s2c.loginRewards.getEnumerator(); days.MoveNext() && day < 4; day++)
                days.Current.receiveStatus = day < 2 ? eReceiveStatus.Complete : eReceiveStatus.Possible;
        });
        Windows.openLoginRewardWindow(isQueue: false);
    });

    /// <summary>States: "full" is the last level, "locked" needs a higher player level.</summary>
    [SceneSource("window/building")]
    [States("full", "locked")]
    public static IEnumerable<SceneObject> Building() => FarmStage.Show(static () =>
    {
        // The player is at level 10 in all three cases, so the building's level alone makes the
        // difference: 10 for "full", 7 for "locked", otherwise 5. "full" wins if both are given.
        ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.level = Stage.Has("full") ? 10 : Stage.Has("locked") ? 7 : 5;
        SetPlayerLevel(10);
        FarmHorseController.getInstance().openUpgradeBuildingWindow(eFarmHouse.HorseHouse);
    });

    /// <summary>States: "first" before anything was done; "guide" with somebody who points.</summary>
    [SceneSource("window/pasture")]
    [States("first", "guide")]
    public static IEnumerable<SceneObject> Pasture() => FarmStage.Show(static () =>
    {
        LocalBuilding ground = ItemHelper.instance.findBuildingByType(eFarmHouse.Ground)!;
        (ground.level, ground.itemEvent) = Stage.Has("first") ? (0, eItemEvent.None) : (4, eItemEvent.OpenDone);
        SetPlayerLevel(10);
        // Raising the stored count to 100 keeps the pointing figure away; with "guide" the count
        // is left alone so that it can appear.
        if (!Stage.Has("guide"))
            PlayerPrefsHelper.instance.setInt(PlayerPrefsKey.IncomeNpcShowCount, 100);
        Windows.openFarmStatusWindow(null);
    });

    /// <summary>State "many" has much that is new.</summary>
    [SceneSource("window/level")]
    [States("many")]
    public static IEnumerable<SceneObject> Level() => FarmStage.Show(static () =>
        Windows.openLevelUpWindow(ItemHelper.instance.getItem(1), ItemHelper.instance.getItem(2), Stage.Has("many") ? 4 : 13, null));

    /// <summary>State "later": 20 crowns, and the first reward taken.</summary>
    [SceneSource("window/crowns")]
    [States("later")]
    public static IEnumerable<SceneObject> Crowns() => FarmStage.Show(static () =>
    {
        GameServer server = GameServer.getInstance();
        if (Stage.Has("later"))
        {
            // The status comes first, then the 20 crowns, and only then the claim, because the
            // first reward has to be reached before it can be taken.
            server.request<S2C_GetCrownRewardStatus>(new C2S_GetCrownRewardStatus());
            server.request<S2C_DebugAddCrown>(new C2S_DebugAddCrown { addCrown = 20 });
            server.request<S2C_ReceiveCrownRewardItem>(new C2S_ReceiveCrownRewardItem());
        }

        Windows.openGameWindow<UIWindow>(eResource.UICrownRewardWindow);
    });

    [SceneSource("window/player")]
    public static IEnumerable<SceneObject> Player() => FarmStage.Show(static () =>
    {
        SetPlayerLevel(2);
        Windows.openPlayerInfoWindow();
    });

    [SceneSource("window/picture")]
    public static IEnumerable<SceneObject> Picture() => FarmStage.Show(static () => Windows.openGameWindow<UIWindow>(eResource.UIUserProfileWindow));

    /// <summary>State "later": some levels up, with the premium pass.</summary>
    [SceneSource("window/season")]
    [States("later")]
    public static IEnumerable<SceneObject> Season() => FarmStage.Show(static () =>
    {
        GameServer server = GameServer.getInstance();
        // Sent in both states, and ahead of the purchase, so that the pass has been asked for
        // before it is upgraded.
        server.request<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus());
        if (Stage.Has("later"))
            server.request<S2C_BuyPremiumPass>(new C2S_BuyPremiumPass { passInAppRowId = 2 });
        Windows.openGameWindow<UIWindow>(eResource.UISeasonPassWindow);
    });

    /// <summary>State: points, premium or guide.</summary>
    [SceneSource("window/seasonshop")]
    [States("premium", "guide")]
    public static IEnumerable<SceneObject> SeasonShop() => FarmStage.Show(static () => Windows.openGameWindow<UIWindow>(
        Stage.Has("guide") ? eResource.UISeasonPassGuideWindow : Stage.Has("premium") ? eResource.UIPassUpgradeShopWindow : eResource.UIPassExpShopWindow));

    /// <summary>State "some": three wait; "season": those of a season that ended.</summary>
    [SceneSource("window/presents")]
    [States("some", "season")]
    public static IEnumerable<SceneObject> Presents() => FarmStage.Show(static () =>
    {
        if (Stage.Has("some"))
        {
            // The presents go straight into the helper's list, without a request to the online
            // service.
            foreach (string name in s_presents)
                PlayFabHelper.Instance.myPresent.Add(new OnlineItem { DisplayName = name, ItemInstanceId = name });
        }

        if (Stage.Has("season"))
        {
            // The pass is upgraded and filled before the season is cleared, so that unclaimed
            // rewards exist when it ends. Half of the largest int, 1073741823, goes far beyond any
            // ordinary level and still leaves room to be added to experience already there.
            var passDB = GameServer.getInstance().getDB<SeasonPassDB>(nameof(eDB.SeasonPass));
            passDB.isUpgraded = true;
            passDB.addExp(int.MaxValue / 2);
            passDB.clearSeason(GameServer.getInstance().getDB<CoolTimeDB>(nameof(eDB.CoolTime)));
        }

        Windows.openGameWindow<UIWindow>(eResource.UIPresentWindow);
    });

    /// <summary>
    /// Writes the level into the user database and then sends the farm controller's level request
    /// with 0, not with the new level. In the reverse order the request would go out while the
    /// database still held the old level.
    /// </summary>
    private static void SetPlayerLevel(int level)
    {
        GameServer.getInstance().getDB<UserDB>(nameof(eDB.User)).userLevel.level = level;
        FarmHorseController.getInstance().requestSetUserLevel(0);
    }
}
