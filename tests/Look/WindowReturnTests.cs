/*
 * Lays a second window over an open one, changes the farm underneath, uncovers it and compares its
 * text with that of the same window closed and opened anew. Scene names come from the registered
 * templates and are narrowed to those whose window should show the present state. The other test
 * follows the rank boards on the world map, whose turns must go on after a cover. Both load scenes
 * in a HeadlessHost and judge windows by the text that ScreenText writes, so options have to be
 * read before a scene is loaded.
 */
using System.Reflection;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Look;
using Fernhoof.Races;
using Fernhoof.Shop;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>Much can change while another window lies over one: it then shows the same as if it were opened anew.</summary>
[Category("Screens")]
public class WindowReturnTests
{
    /// <summary>
    /// Seconds to run before the text is read. Both readings wait equally long, so a passing
    /// message can't stand in one and be missing from the other.
    /// </summary>
    private const float UntilToastsAreGone = 5f;

    /// <summary>
    /// Beginnings of scene names, not whole names: "shop" without a slash takes in every name that
    /// starts so, and s_others then removes single scenes.
    /// </summary>
    private static readonly string[] s_topics = ["window/", "shop", "stable/", "league/", "job/list", "chest/"];

    /// <summary>They tell once what has just happened, show somebody else each time, or were turned to another page.</summary>
    private static readonly string[] s_others =
        ["chest/open", "chest/throw", "league/window", "shop/supplies", "stable/bubbles", "stable/foals", "window/foal-name", "window/job-done", "window/pvp", "window/sponsor"];

    /// <summary>From here the player can reach the window in which horses get their names.</summary>
    private static readonly string[] s_leadToNames = ["stable/growth", "stable/mating", "stable/who-trains"];

    [OneTimeSetUp]
    public void findScenes()
    {
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(UnusedRules).Assembly);
        Templates.Register(typeof(LookOptions).Assembly);
        Templates.Register(typeof(SampleWindow).Assembly);
    }

    /// <summary>
    /// The options are static and would otherwise carry the last scene and state into other tests.
    /// </summary>
    [OneTimeTearDown]
    public void forgetState() => LookOptions.Read([]);

    [TestCaseSource(nameof(scenes))]
    public void aWindowThatComesBackShowsWhatIsTrueNow(string scene)
    {
        using var morning = new KnownMorning();
        // Of the scenes, only those with "growth" in their name ask for the foal state; the others
        // pass an empty one.
        LookOptions.Read([scene, "--state", scene.Contains("growth") ? "foal" : ""]);
        using var host = new HeadlessHost();
        host.World.Scenes.Load(scene);
        host.Run(2f);
        GameUIHelper ui = GameUIHelper.getInstance();
        // Boxes and parts of screens can't be opened anew.
        if (ui.windowHelper.getCurrentName() is not { } name || findRequest(name) is not { } request)
            return;

        ui.openWindow<SampleWindow>(new UIWindowData { name = "Cover", resPath = SampleWindow.Path });
        // Has to happen while the cover is open: the window then learns of the changes only by
        // coming back, which is what is tested.
        changeTheFarm(s_leadToNames.Contains(scene));
        ui.closeWindow("Cover");
        // Read before the name is compared, because a window whose subject was sold may need these
        // seconds to close itself.
        string[] back = settle(host);
        // What it was about is gone, and it with it.
        if (ui.windowHelper.getCurrentName() != name)
            return;

        // The request was looked up before the cover came, so the new window opens with the very
        // data of the first.
        ui.closeWindow(name);
        ui.openGameWindow<UIWindow>(request);
        // Except is a one-way difference of sets: a line fails only if the returned window shows
        // it and the new one does not. "Gold 5" against "Gold 9" leaves "Gold 5"; order and
        // repeats don't count.
        Assert.That(back.Except(settle(host)), Is.Empty);
    }

    /// <summary>They show themselves in turn, which ends while the map is hidden.</summary>
    [Test]
    public void theBestRidersOfTheWorldComeBackWithItsMap()
    {
        using var morning = new KnownMorning();
        LookOptions.Read(["window/world", "--state", "ranked"]);
        using var host = new HeadlessHost();
        host.World.Scenes.Load("window/world");
        // Makes sure that the boards take turns at all before the cover interrupts them.
        Assert.That(host.RunUntil(isBoardShown, 5f), "no board is ever shown");
        UIHelper.instance.openWindow<SampleWindow>(new UIWindowData { name = "Cover", resPath = SampleWindow.Path });
        host.Run(1f);
        UIHelper.instance.closeWindow("Cover");
        // One board could be left over from before the cover. A second one appears only if the
        // turns really go on.
        for (int turn = 0; turn < 2; turn++)
        {
            Assert.That(host.RunUntil(isBoardShown, 3f));
            Assert.That(host.RunUntil(() => !isBoardShown(), 6f));
            Assert.That(ScreenText.Write(host.World), Does.Not.Contain("Nobody has signed"), "between two boards");
        }

        // A board that is fading counts as hidden from an alpha of 0.9 downwards, so the text
        // between two boards is read while one may still be faintly there.
        bool isBoardShown() => host.World.FindComponents<UIRaceWorldRank>().Any(static board => board.Owner.GetComponent<CanvasGroup>()!.Alpha > 0.9f);
    }

    /// <summary>
    /// NUnit lists the cases before the one-time setup runs, hence the registration in here.
    /// Sorting keeps the order of the cases the same from run to run.
    /// </summary>
    private static IEnumerable<string> scenes()
    {
        Templates.Register(typeof(LookOptions).Assembly);
        return Templates.SceneNames.Where(static name => s_topics.Any(topic => name.StartsWith(topic, StringComparison.Ordinal))).Except(s_others).Order();
    }

    /// <summary>
    /// Gets at the private stack of windows by reflection, so renaming m_navigation breaks this
    /// only at run time. The result is null if the entry is missing or is no UIGameWindowData, and
    /// the caller then leaves the scene out.
    /// </summary>
    private static UIGameWindowData? findRequest(string name)
    {
        UIWindowHelper windows = UIHelper.instance.windowHelper;
        var stack = (UIWindowNavigation)typeof(UIWindowHelper).GetField("m_navigation", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(windows)!;
        return stack.findShowData(name) as UIGameWindowData;
    }

    /// <summary>What is to be read, without the world behind it.</summary>
    private static string[] settle(HeadlessHost host)
    {
        host.Run(UntilToastsAreGone);
        return [.. ScreenText.Write(host.World).Split('\n').Where(static line => !line.StartsWith('<'))];
    }

    /// <summary>Feed, gear and gold have come, horses may have new names, and one is gone.</summary>
    private static void changeTheFarm(bool isRenaming)
    {
        FarmHorseController farm = FarmHorseController.getInstance();
        GameServer server = GameServer.getInstance();
        GameTableHelper tables = GameTableHelper.instance;
        // The purse is filled before the purchases below draw on it.
        ItemDB items = server.getDB<ItemDB>(nameof(eDB.Item));
        (items.findCurrency(eCurrency.Gold)!.count, items.findCurrency(eCurrency.Gem)!.count) = (100_000, 1_000);
        foreach (ShopRow row in tables.getTable<ShopTable>(eTable.Shop).rows.Where(static row => row.category is eShopCategory.Feed or eShopCategory.HorseShoe or eShopCategory.Growth or eShopCategory.Ticket))
            farm.requestBuyShopItem(row.id);
        foreach (int id in (int[])[1111, 1112, 1113, 1121])
        {
            // Granting changes the server's items only. The client's list is filled by hand, and
            // the check keeps an item that it already has from being added twice.
            LocalBaseItem found = items.grant(tables.getRow<ItemRow>(eTable.Item, id)!, 12);
            if (!ItemHelper.instance.isExist(found.uuid))
                ItemHelper.instance.add(found);
        }

        // Copied into a list first, since selling takes a horse out of the collection that is
        // being read.
        List<LocalMyHorse> horses = [.. ItemHelper.instance.getMyHorseAll()];
        foreach (LocalMyHorse horse in horses.Where(_ => isRenaming))
            server.request<S2C_HorseNaming>(new C2S_HorseNaming { horseName = "Willow", horseUuid = horse.uuid });
        // The last adult goes; Last throws if the farm has none, so a farm without adults can't be
        // used here.
        farm.requestSellHorse(horses.Last(static horse => horse.horseBio == eHorseBio.Adult).uuid, null);
    }
}
