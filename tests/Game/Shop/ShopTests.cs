/*
 * Drives the shop through its windows and checks what a purchase takes and gives. Before each test
 * openStore puts a GameInAppHelper into the world whose store grants every purchase. Most tests
 * then call open, which runs the host for a second before it fetches the window, and press a
 * widget or send the request themselves. Gold, Gems and item counts are read before and after, so
 * the checks compare differences wherever the starting amount is not set by the test.
 */
using System.Globalization;
using Engine.Canvas.Graphics;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class ShopTests : HorseFixture
{
    /// <summary>
    /// Read anew at each access, so a test has to keep the old amount in a local before it buys.
    /// </summary>
    private static long Gold => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);

    private static long Gems => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);

    /// <summary>
    /// The helper joins the world before getInstance is asked for it. GenerousStore calls back
    /// inside its own initialize, so no frame has to run for its answer.
    /// </summary>
    [SetUp]
    public void openStore()
    {
        Host.World.Add(new SceneObject("Store") { Components = [new GameInAppHelper { store = new GenerousStore() }] });
        GameInAppHelper.getInstance().initialize();
    }

    /// <summary>
    /// HorseShoe and Ticket share the page "Items", and the value 8 has to end on "Currency". The
    /// comparison ignores order but allows no extra child, so a page left active beside the right
    /// one fails too.
    /// </summary>
    [TestCase(eShopCategory.Currency, eItemShopTab.None, "Currency")]
    [TestCase(eShopCategory.Horse, eItemShopTab.None, "Horses")]
    [TestCase(eShopCategory.Box, eItemShopTab.None, "Chests")]
    [TestCase(eShopCategory.HorseShoe, eItemShopTab.None, "Items")]
    [TestCase(eShopCategory.Ticket, eItemShopTab.Ticket, "Items")]
    [TestCase((eShopCategory)8, eItemShopTab.None, "Currency")]
    public void everyCategoryHasItsPage(eShopCategory category, eItemShopTab tab, string page)
    {
        UIShopWindow shop = open(category, tab);

        Assert.That(shop.Owner.Find("Body")!.Children.Where(static part => part.ActiveSelf).Select(static part => part.Name), Is.EquivalentTo(new[] { "Tabs", page }));
    }

    [Test]
    public void feedCostsWhatItSaysAndWantOfMoneyBuysNothing()
    {
        UIShopWindow shop = open(eShopCategory.Feed, eItemShopTab.None);
        // The offer is found by its price label, which ties the expected 250 gold and 5 pieces to
        // the same row.
        UIItemShopScrollItem feed = shop.Owner.GetComponentsInChildren<UIItemShopScrollItem>().First(static item => item.m_normalPrice.Text == "250");
        long gold = Gold, owned = ItemHelper.instance.getItemCount(feed.itemId);
        feed.onClick();
        Assert.That((Gold, ItemHelper.instance.getItemCount(feed.itemId)), Is.EqualTo((gold - 250, owned + 5)));

        // One coin less than the price: the second click must leave both the 249 gold and the
        // number of pieces from the first purchase as they are.
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 249;
        feed.onClick();
        Assert.That((Gold, ItemHelper.instance.getItemCount(feed.itemId)), Is.EqualTo((249L, owned + 5)));
    }

    /// <summary>Each portrait is of a living horse in a place of its own, which must go with the shop.</summary>
    [Test]
    public void newHorsesAreOnlyPortrayedForWhoLooksAtThem()
    {
        // Starts on Feed, where no horses are on view, so the count taken next is the baseline for
        // all three checks.
        UIShopWindow shop = open(eShopCategory.Feed, eItemShopTab.None);
        int before = countPortraits();
        FarmHorseController.getInstance().requestResetShopHorses(isFree: true);
        Host.Run(0.5f);
        Assert.That(countPortraits(), Is.EqualTo(before), "nobody sees them");

        shop.setTab(eShopCategory.Horse, eItemShopTab.None);
        Host.Run(0.5f);
        Assert.That(countPortraits(), Is.GreaterThan(before), "the new horses are not shown");

        // Closing has to bring the count back to the baseline exactly; the second that follows
        // gives the portraits time to go.
        shop.onClose();
        Host.Run(1f);
        Assert.That(countPortraits(), Is.EqualTo(before), "they stay behind");

        // Inactive renderers count as well, so a portrait that is merely hidden does not pass for
        // one that is gone.
        int countPortraits() => Host.World.FindComponents<ObjectTextureRenderer>(includeInactive: true).Count();
    }

    /// <summary>Feed is sold in two windows, one over the other.</summary>
    [Test]
    public void whatWasTakenForFreeIsNowhereFreeAnyMore()
    {
        // Moved on before either window opens, because both searches below use First and throw
        // unless some feed is free at that time.
        Time.Advance(TimeSpan.FromDays(1));
        UIWindow trough = Ui.openGameWindow<UIWindow>(new UIFeedItemWindowData { resourceId = eResource.UIFeedItemWindow, horseUuid = Horses[0].uuid })!;
        Host.Run(1f);
        UIFeedShopScrollItem feed = trough.Owner.GetComponentsInChildren<UIFeedShopScrollItem>().First(static item => item.m_FreeParent.ActiveInHierarchy);
        UIShopWindow shop = open(eShopCategory.Feed, eItemShopTab.None);
        ShopRow row = GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.Feed).First(static row => row.priceType == (int)eShopPrice.Free);
        // The free feed is taken by request, not by a click in the shop, and the cb of the answer
        // starts its waiting time. The item in the trough window below has to learn of it without
        // being touched.
        GameCoolTimeHelper.getInstance().setHorseEventStart(FarmHorseController.getInstance().requestBuyFreeShopItem(row.id).cb);
        shop.onClose();
        Host.Run(1f);

        // The first value shows that the trough's item is still on view, so a window that was
        // closed by mistake cannot pass as one without a free offer.
        Assert.That((feed.Owner.ActiveInHierarchy, feed.m_FreeParent.ActiveSelf), Is.EqualTo((true, false)));
    }

    [Test]
    public void aChestCostsWhatItSays()
    {
        // Both currencies are filled since the chest may cost either. Taking their sum makes the
        // check independent of which one pays: 2,000,000 less a price of 300 is 1,999,700 both
        // ways.
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = ItemHelper.instance.getCurrencyItem(eCurrency.Gem)!.count = 1_000_000;
        SceneObject chest = open(eShopCategory.Box, eItemShopTab.None).Owner.GetComponentsInChildren<UIBoxShopScrollItem>().First().Owner;
        string price = chest.Find("Buy")!.GetComponentsInChildren<Label>().First().Text!;
        long money = Gold + Gems;
        chest.GetComponent<UIBoxShopScrollItem>()!.clickBuy();

        // The label may hold group separators, which NumberStyles.Number accepts in the current
        // culture. Positive keeps a price of zero, with nothing paid, from passing.
        Assert.That(money - Gold - Gems, Is.Positive.And.EqualTo(int.Parse(price, NumberStyles.Number, CultureInfo.CurrentCulture)));
    }

    /// <summary>
    /// Looks at the four goods with ids 1402 to 1405, in the order in which the window holds them.
    /// The player's level is left as the fixture has it, and at that level just the first can be
    /// bought.
    /// </summary>
    [Test]
    public void goodsOpenWithThePlayersLevel()
    {
        bool[] isOpen = [.. open(eShopCategory.HorseShoe, eItemShopTab.HorseShoe).Owner.GetComponentsInChildren<UIItemShopScrollItem>()
            .Where(static item => item.itemId is >= 1402 and <= 1405).Select(static item => item.Owner.Find("Buy")!.GetComponent<UIInteractableButton>()!.isInteractable())];
        Assert.That(isOpen, Is.EqualTo(new[] { true, false, false, false }));
    }

    [Test]
    public void whatWasPaidBeforeACrashIsHandedOverOnce()
    {
        // Stands for a purchase that was noted but not yet handed over. The first call has to
        // clear the note, or the second would pay again: from 100 gems the result must be 140, not
        // 180.
        PlayerPrefsHelper.instance.setString("PaidGoods", "112");
        long gems = Gems;
        PaidGoods.handOverOwed();
        PaidGoods.handOverOwed();

        Assert.That(Gems, Is.EqualTo(gems + 40));
    }

    /// <summary>Play money buys something at once, and still not more gems than missions do.</summary>
    [Test]
    public void playMoneyIsWorthSaving()
    {
        var tables = GameTableHelper.instance;
        var seasons = tables.getRowList<SeasonPassScheduleRow>(eTable.SeasonPassSchedule);
        // Whole days of the shortest season, divided without remainder. A season of 30 days gives
        // 10, and 10 / 7 below then asks for one smallest purse beside the pass.
        int third = seasons.Min(static season => (new DateTime(season.endTick) - season.startDate).Days) / 3;
        (int gems, int price)[] purses = [.. tables.getRowList<ShopRow>(eTable.Shop)
            .Where(static row => row is { itemId: (int)eCurrency.Gem, priceType: (int)eShopPrice.Inapp })
            .Select(row => (row.itemCounts[0], price(row.priceValue)))];
        // The cheapest purse and the cheapest pass set the lower bound for a day's play money; the
        // purse with the most gems for its price sets the upper bound further down.
        int smallest = purses.Min(static purse => purse.price), pass = tables.getRowList<PassInAppRow>(eTable.PassInApp).Min(row => price(row.inAppId));

        Assert.That(7 * PlayMoney.CentsADay, Is.AtLeast(smallest), "every week");
        Assert.That(third * PlayMoney.CentsADay, Is.AtLeast((third / 7 * smallest) + pass), "beside it, in the first third of a season");
        Assert.That(purses.Max(static purse => (float)purse.gems / purse.price) * PlayMoney.CentsADay, Is.LessThan(20f), "gems a day");

        // A product id without a row makes this throw, so a shop row that points nowhere fails the
        // test too.
        int price(int product) => tables.getRow<InAppProductRow>(eTable.InAppProduct, product)!.price;
    }

    [Test]
    public void aPaidOfferIsHandedOverAndCloses()
    {
        // The bundle has to be requested first, since getItem finds the offer only once it exists.
        FarmHorseController.getInstance().requestBundle(60101);
        LocalBaseItem offer = ItemHelper.instance.getItem(60101)!;
        long gems = Gems, gold = Gold;
        PaidGoods.buyOffer(offer, static _ => { });
        // Called after the purchase to show that both calls together credit the goods once: 100
        // gems and 20000 gold, not double.
        PaidGoods.handOverOwed();

        Assert.That((Gems, Gold, offer.itemEvent), Is.EqualTo((gems + 100, gold + 20000, eItemEvent.OpenDone)));
    }

    /// <summary>
    /// Runs the host for a second between opening and fetching, so callers get a window that has
    /// had its first frames.
    /// </summary>
    private UIShopWindow open(eShopCategory category, eItemShopTab tab)
    {
        Ui.openShop(category, tab);
        Host.Run(1f);
        return Ui.getWindow<UIShopWindow>(nameof(eResource.UIShopWindow))!;
    }

    /// <summary>
    /// Answers inside each call, so no test has to wait for it. A null failure from buy means that
    /// the purchase went through, hence tests with this store see the successful way alone.
    /// </summary>
    private sealed class GenerousStore : IStore
    {
        public void initialize(IReadOnlyList<StoreProduct> products, Action<bool> done) => done(true);

        public string? getTitle(string productId) => productId;

        public string? getPrice(string productId) => "1";

        public void buy(string productId, Action<ePurchaseFailure?> done) => done(null);

        public void restore(Action<bool> done) => done(true);
    }
}
