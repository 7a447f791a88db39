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
    private const float UntilToastsAreGone = 5f;

    public enum Change
    {
        BuySupplies,
        FindGear,
        SellHorse,
        RenameHorses,
    }

    [OneTimeSetUp]
    public void findScenes()
    {
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(UnusedRules).Assembly);
        Templates.Register(typeof(LookOptions).Assembly);
        Templates.Register(typeof(SampleWindow).Assembly);
    }

    [OneTimeTearDown]
    public void forgetState() => LookOptions.Read([]);

    [TestCase("league/ticket", Change.BuySupplies)]
    [TestCase("stable/feed", Change.BuySupplies)]
    [TestCase("stable/growth-shop", Change.BuySupplies)]
    [TestCase("window/worn-shoes", Change.BuySupplies)]
    [TestCase("shop/collection", Change.FindGear)]
    [TestCase("shop/tackroom", Change.FindGear)]
    [TestCase("shop/upgrade", Change.FindGear)]
    [TestCase("window/race-start", Change.FindGear)]
    [TestCase("league/honour", Change.SellHorse)]
    [TestCase("stable/mating", Change.SellHorse)]
    [TestCase("stable/training", Change.SellHorse)]
    [TestCase("window/horses", Change.SellHorse)]
    [TestCase("window/race-start", Change.SellHorse)]
    [TestCase("stable/growth", Change.RenameHorses)]
    [TestCase("stable/mating", Change.RenameHorses)]
    [TestCase("stable/who-trains", Change.RenameHorses)]
    public void aWindowThatComesBackShowsWhatIsTrueNow(string scene, Change change)
    {
        using var morning = new KnownMorning();
        LookOptions.Read([scene, "--state", scene.Contains("growth") ? "foal" : ""]);
        using var host = new HeadlessHost();
        host.World.Scenes.Load(scene);
        host.Run(2f);
        GameUIHelper ui = GameUIHelper.getInstance();
        string name = ui.windowHelper.getCurrentName()!;
        UIGameWindowData request = findRequest(name);
        ui.openWindow<SampleWindow>(new UIWindowData { name = "Cover", resPath = SampleWindow.Path });
        make(change);
        ui.closeWindow("Cover");
        string[] back = settle(host);

        ui.closeWindow(name);
        ui.openGameWindow<UIWindow>(request);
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
        Assert.That(host.RunUntil(isBoardShown, 5f), "no board is ever shown");
        UIHelper.instance.openWindow<SampleWindow>(new UIWindowData { name = "Cover", resPath = SampleWindow.Path });
        host.Run(1f);
        UIHelper.instance.closeWindow("Cover");
        for (int turn = 0; turn < 2; turn++)
        {
            Assert.That(host.RunUntil(isBoardShown, 3f));
            Assert.That(host.RunUntil(() => !isBoardShown(), 6f));
            Assert.That(ScreenText.Write(host.World), Does.Not.Contain("Nobody has signed"), "between two boards");
        }

        bool isBoardShown() => host.World.FindComponents<UIRaceWorldRank>().Any(static board => board.Owner.GetComponent<CanvasGroup>()!.Alpha > 0.9f);
    }

    private static UIGameWindowData findRequest(string name)
    {
        UIWindowHelper windows = UIHelper.instance.windowHelper;
        var stack = (UIWindowNavigation)typeof(UIWindowHelper).GetField("m_navigation", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(windows)!;
        return (UIGameWindowData)stack.findShowData(name)!;
    }

    private static string[] settle(HeadlessHost host)
    {
        host.Run(UntilToastsAreGone);
        return ScreenText.Write(host.World).Split('\n');
    }

    private static void make(Change change)
    {
        FarmHorseController farm = FarmHorseController.getInstance();
        GameServer server = GameServer.getInstance();
        GameTableHelper tables = GameTableHelper.instance;
        List<LocalMyHorse> horses = [.. ItemHelper.instance.getMyHorseAll()];
        ItemDB items = server.getDB<ItemDB>(nameof(eDB.Item));
        switch (change)
        {
            case Change.BuySupplies:
                (items.findCurrency(eCurrency.Gold)!.count, items.findCurrency(eCurrency.Gem)!.count) = (100_000, 1_000);
                foreach (ShopRow row in tables.getTable<ShopTable>(eTable.Shop).rows.Where(static row => row.category is eShopCategory.Feed or eShopCategory.HorseShoe or eShopCategory.Growth or eShopCategory.Ticket))
                    farm.requestBuyShopItem(row.id);
                break;
            case Change.FindGear:
                foreach (int id in (int[])[1111, 1112, 1113, 1121])
                {
                    LocalBaseItem found = items.grant(tables.getRow<ItemRow>(eTable.Item, id)!, 12);
                    if (!ItemHelper.instance.isExist(found.uuid))
                        ItemHelper.instance.add(found);
                }

                break;
            case Change.SellHorse:
                farm.requestSellHorse(horses[0].uuid, null);
                break;
            case Change.RenameHorses:
                foreach (LocalMyHorse horse in horses)
                    server.request<S2C_HorseNaming>(new C2S_HorseNaming { horseName = "Willow", horseUuid = horse.uuid });
                break;
        }
    }
}
