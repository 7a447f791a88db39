/*
 * Buys, claims and uses things in the tack room, the collection and the growth shop, and checks
 * the goods, the money and the window that is left open. Each test starts with the same purse of
 * 100,000 gold. Things granted on the server reach the windows only after refreshPossessions, so
 * that call stands between the grant and the opening.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class ItemWindowTests : HorseFixture
{
    /// <summary>
    /// Runs before each test, so the prices can be checked as exact sums.
    /// </summary>
    [SetUp]
    public void fillThePurse() => ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 100_000;

    [Test]
    public void newHorseshoesArePaidAndShownInTheTackRoom()
    {
        UIBoxWindow room = Ui.openGameWindow<UIBoxWindow>(eResource.UIBoxWindow)!;
        Ui.openExhaustHorseShoeWindow(isChangeEquip: false, 1402);
        Host.Run(1f);
        long owned = ItemHelper.instance.getItemCount(1402);
        Ui.getWindow<UIExhaustHorseShoeWindow>(nameof(eResource.UIExhaustHorseShoeWindow))!.onBuy();
        Host.Run(1f);

        // Ten horseshoes for 500 gold: 100,000 becomes 99,500.
        Assert.That((ItemHelper.instance.getItemCount(1402), ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold)), Is.EqualTo((owned + 10, 99_500L)));
        Assert.That(Ui.isExistWindow(eResource.UIExhaustHorseShoeWindow), Is.False);
        // The room was open beneath all the time and has to turn to the horseshoes by itself.
        Assert.That(room.collectionEquip.m_tab.selectTabItemId, Is.EqualTo((int)UIEquipTab.eTabId.Shoe));
    }

    [Test]
    public void aFullSetIsClaimedOnceForEachLevel()
    {
        var items = GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item));
        // Three pieces that make one full set, one copy of each.
        foreach (int id in (int[])[1111, 1112, 1113])
            items.grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, id)!, 1);
        refreshPossessions();
        UIItemCollectionWindow window = Ui.openGameWindow<UIItemCollectionWindow>(eResource.UIItemCollectionWindow)!;
        Host.Run(1f);
        UIItemCollectionScrollItem set = window.Owner.GetComponentsInChildren<UIItemCollectionScrollItem>().First();
        // Claimed twice in a row with no time between, as by a double click. The sum must still
        // begin with 1.
        set.onReceive();
        set.onReceive();
        Host.Run(3f);

        var sums = window.Owner.GetComponentInChildren<UIItemCollectionBonusStat>()!;
        Assert.That(sums.m_progress.Text, Does.StartWith("1/"));
        Assert.That(sums.findStatCategory(eCollectionCategory.Head)!.m_stat.Text, Is.Not.EqualTo("+ 0.0%"));
    }

    [Test]
    public void aFoalLearnsToLikeTurfUntilItHasHadEnoughOfTheBall()
    {
        LocalMyHorse mare = Horses.Find(static horse => horse.gender == eGender.Female)!, stallion = Horses.Find(static horse => horse.gender == eGender.Male)!;
        // A real mating on the server provides the foal, which is then fetched with the other
        // possessions.
        GameServer.getInstance().request<S2C_Mating>(new C2S_Mating { femaleUuid = mare.uuid, maleUuid = stallion.uuid });
        refreshPossessions();
        LocalMyHorse foal = ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Baby)[0];
        float before = foal.growthProbability.findItem(eGrowth.Track)!.getProbability(eBuff.GrassTrackUp);
        // Null means that the callback never ran, which a plain false could not tell from a
        // refusal.
        bool? isUpgraded = null;
        UIGrowthShopWindow shop = Ui.openGameWindow<UIGrowthShopWindow>(new UIGrowthShopWindowData
        {
            resourceId = eResource.UIGrowthShopWindow,
            growthType = eGrowth.Track,
            horseUuid = foal.uuid,
            upgradedCallback = answer => isUpgraded = answer,
        })!;
        Host.Run(1f);
        UIGrowthShopScrollItem ball = shop.Owner.GetComponentsInChildren<UIGrowthShopScrollItem>().First();
        // Three are bought and three uses tried. Two succeed, so one ball is left: a refused use
        // must not cost the item.
        for (int i = 0; i < 3; i++)
            ball.onBuy();
        for (int i = 0; i < 3; i++)
            ball.onUse();
        Host.Run(0.5f);

        Assert.That(foal.growthProbability.findItem(eGrowth.Track)!.getProbability(eBuff.GrassTrackUp), Is.GreaterThan(before));
        Assert.That(ItemHelper.instance.getItemCount(13021), Is.EqualTo(1), "the third is refused");
        // The answer for the caller is read only after the shop has closed.
        shop.onClose();
        Host.Run(1f);
        Assert.That(isUpgraded, Is.True);
    }
}
