using System.Reflection;
using System.Text.RegularExpressions;
using Engine.Objects;
using Engine.Resources;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Missions;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Whatever is built for the player, a way leads there.</summary>
public partial class WaysInTests
{
    /// <summary>What nothing leads to, and why it is there all the same. Each new line needs a good reason.</summary>
    private static readonly Dictionary<string, string> s_closed = new()
    {
        // Windows and parts of them
        ["UI/Prefab/StopNotice"] = "is for ./look; the game shows it without any template, when it can't start",
        ["UI/Prefab/UIBoxResultWindow"] = "UIOpenChestWindow shows what was in a chest, and more of it",
        ["UI/Prefab/UIItemProfileCard"] = "part of UIBoxResultWindow",
        ["UI/Prefab/UIItemProfileCardMini"] = "part of UIBoxResultWindow",
        ["UI/Prefab/UICoolTimeNoticeIcon"] = "badges, and the line below the bar, tell of timers that have rung",
        ["UI/Prefab/UICureScrollView"] = "bubbles over the horses lead to their treatment",
        ["UI/Prefab/UIExpendShopWindow"] = "the shop sells feed and horseshoes on a page of its own",
        ["UI/Prefab/UIFoalNamingWindow"] = "UIHorseNamingWindow names foals too",
        ["UI/Prefab/UIGameMsgBoxUpgrade"] = "UIUpgradeBuildingWindow shows the same upgrade",
        ["UI/Prefab/UIHorseQuality"] = "windows have the badge built in",
        ["UI/Prefab/UIMatingResultWindow"] = "the mare's card in the stable tells how long her foal takes",
        ["UI/Prefab/UIRaceLastGallopGauge"] = "the gallop has one gauge, to the end",
        ["UI/Prefab/UIRaceStartJockey"] = "the entry's gear has jockeys, who belong to the player",
        ["UI/Prefab/UIRaceTournamentPvpWindow"] = "a duel finds a rival, but there is no race for two yet",
        ["UI/Prefab/UISelectFarmWindow"] = "there is one farm",
        ["UI/Prefab/UIImmediatelyCompleteTrainingWindow"] = Courses,
        ["UI/Prefab/UITrainingScrollView"] = Courses,
        ["UI/Prefab/UITrainSelectScrollView"] = Courses,
        ["UI/Prefab/UIWatchRaceStartWindow"] = "UIRaceSelectWindow asks whether the player rides or looks on",

        // Requests
        [nameof(C2S_CompleteTraining)] = Courses,
        [nameof(C2S_StartTraining)] = Courses,
        [nameof(C2S_GetTrainingCoolTime)] = Timers,
        [nameof(C2S_GetMatingCoolTime)] = Timers,
        [nameof(C2S_EndMatingCoolTime)] = Timers,
        [nameof(C2S_GetFoalGrownUpCoolTime)] = Timers,
        [nameof(C2S_SetCoolTime)] = Timers,
        [nameof(C2S_MatingStatus)] = Timers,
        [nameof(C2S_GetMatingBornHorse)] = Foals,
        [nameof(C2S_SetMatingBornHorse)] = Foals,
        [nameof(C2S_AddHorse)] = "horses come with what was bought, won or born",
        [nameof(C2S_AddShopHorse)] = "horses come with what was bought, won or born",
        [nameof(C2S_GetAllItemList)] = "C2S_GetItemList has all that a screen shows",
        [nameof(C2S_GetHorse)] = "C2S_GetHorseList has all horses",
        [nameof(C2S_GetSelectHorse)] = "C2S_GetHorseList has all horses",
        [nameof(C2S_SetHorsePrize)] = "C2S_ReceiveRaceResultReward notes the prize with the reward",
        [nameof(C2S_SetEnablePotential)] = "talents wake by C2S_SetPotentialAwake",
        [nameof(C2S_FeedTheHorse)] = "feed is used like every item, by C2S_UseItem",
        [nameof(C2S_BuyFeed)] = "feed is sold like every item, by C2S_BuyShopItem",
        [nameof(C2S_DonePartTimeJob)] = "a job pays when its reward is taken",
        [nameof(C2S_GetUINotification)] = "badges are worked out by the screens",
        [nameof(C2S_BetLeague)] = "the race to bet on is the spin race",
        [nameof(C2S_BetGetBetNumbertLeague)] = "the race to bet on is the spin race",
        [nameof(C2S_SetInventory)] = "presents are opened one by one, by C2S_SetInventoryIndi",
        [nameof(C2S_BuyFarm)] = "there is one farm",
        [nameof(C2S_MoveFarm)] = "there is one farm",
        [nameof(C2S_SetGameSettingValue)] = Settings,
        [nameof(C2S_ResetGameSettingValue)] = Settings,

        // Messages
        [nameof(MatingCompleteMsg)] = Foals,
        [nameof(GrownUpFoalMsg)] = Foals,
        [nameof(BeginCameraModeMsg)] = Photos,
        [nameof(EndCameraModeMsg)] = Photos,
        [nameof(SetFarmTrackingTargetMsg)] = "the farm's camera looks after itself",
        [nameof(SetFarmTrackingTargetResumeMsg)] = "the farm's camera looks after itself",
        [nameof(FarmMenuBottomTabChange)] = "the lower bar changes its tab with the scene",
        [nameof(FarmUiCameraChangeProjection)] = Flat,
        [nameof(setFrontCameraEnable)] = Flat,
        [nameof(setCastCameraEnable)] = "each phase of a race sets the rail itself",
        [nameof(SetEnableTournamentInfo)] = "each phase of a race sets the banner itself",
    };

    private const string Courses = "horses learn one stat at a time, in UITrainingStartWindow; there are no courses to choose";
    private const string Timers = "whatever a horse does is one of its own timers, which C2S_GetCoolTimes has";
    private const string Foals = "a new or grown foal has a scene and a window of its own";
    private const string Photos = "the farm's camera button offers the horses, and the window of a photo does the rest";
    private const string Settings = "the only such value counts up, by C2S_IncGameSettingValue";
    private const string Flat = "the interface has no camera of its own";

    [Test]
    public void everyWindowIsOpenedAndEveryMessageSent()
    {
        GameTableHelper tables = ShippedTables.load();
        Assembly game = typeof(GameUIHelper).Assembly, rules = typeof(C2S).Assembly;
        Dictionary<string, MethodInfo> templates = findTemplates(game);
        var live = new LiveCode([game, rules], leadsTo);
        // Models, shows and what a lesson points at are asked for by tables.
        HashSet<string?> lessons = [.. tables.getTable<TutorialTable>(eTable.Tutorial).rows.Select(row => tables.getResourcePath(row.exResId))];
        live.follow([game.EntryPoint!, .. findScenes(game), .. templates.Where(template => !isScreen(template.Key) || lessons.Contains(template.Key)).Select(static template => template.Value)]);

        IEnumerable<string> screens = templates.Where(template => isScreen(template.Key) && !live.isCalled(template.Value)).Select(static template => template.Key);
        IEnumerable<string> messages = ((Assembly[])[game, rules]).SelectMany(static assembly => assembly.GetTypes())
            .Where(type => !type.IsAbstract && (type.IsSubclassOf(typeof(C2S)) || type.IsSubclassOf(typeof(Msg))) && !live.isMade(type)).Select(static type => type.Name);
        string[] unreached = [.. screens, .. messages];
        Assert.That(string.Join('\n', unreached.Except(s_closed.Keys).Order()), Is.Empty, "Nothing leads to these.");
        Assert.That(string.Join('\n', s_closed.Keys.Except(unreached).Order()), Is.Empty, "These can be reached now: they leave the list.");

        IEnumerable<string> idle = game.GetTypes().Where(type => !type.IsAbstract && !type.IsGenericType && type.IsSubclassOf(typeof(Component)) && !live.isMade(type)
            && live.getFile(type) is { } file && !file.Contains("/Unused/", StringComparison.Ordinal)).Select(static type => type.Name);
        Assert.That(string.Join('\n', idle.Order()), Is.Empty, "Nobody makes these: they stand in the folder Unused.");

        IEnumerable<MethodBase> leadsTo(string code)
        {
            if (code.StartsWith('"'))
                return templates.TryGetValue(code.Trim('"'), out MethodInfo? named) ? [named] : [];

            // Those that are told something must be open already.
            return code.Contains("eMessageUI.", StringComparison.Ordinal) ? [] : Used().Matches(code).Select(name => tables.getResourcePath((int)Enum.Parse<eResource>(name.Groups[1].Value)) ?? "")
                .Where(templates.ContainsKey).Select(path => templates[path]);
        }
    }

    private static bool isScreen(string path) => path.StartsWith("UI/", StringComparison.Ordinal);

    private static Dictionary<string, MethodInfo> findTemplates(Assembly assembly) => findFunctions(assembly)
        .SelectMany(static method => method.GetCustomAttributes<TemplateAttribute>().Select(mark => (mark.Path, method)))
        .ToDictionary(static template => template.Path, static template => template.method);

    private static IEnumerable<MethodInfo> findScenes(Assembly assembly) =>
        findFunctions(assembly).Where(static method => method.GetCustomAttributes<SceneSourceAttribute>().Any());

    private static IEnumerable<MethodInfo> findFunctions(Assembly assembly) =>
        assembly.GetTypes().SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));

    /// <summary>Not where somebody only asks whether a window is there.</summary>
    [GeneratedRegex(@"(?<!nameof\(|exists\(|isExistWindow\()eResource\.(\w+)")]
    private static partial Regex Used();
}
