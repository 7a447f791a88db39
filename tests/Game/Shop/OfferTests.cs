/*
 * Follows offers and purchases through the moments when they could go wrong: an offer ends, the
 * stable is full, the power fails or the scene changes while the till is open. Goods that are paid
 * but not handed over are noted in the preferences under PaidGoods, and several tests write or
 * read that note. Time is moved by hand, so an offer can end at an exact point between two clicks.
 */
using Engine.Hosting;
using Engine.Input;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class OfferTests
{
    private static long Gems => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);

    [Test]
    public void offersThatEndInTheSameSecondAllGo()
    {
        using var farm = new FarmVisit();
        // Both are requested without the clock moving in between, and 30 days later both have run
        // out. Removing one must not make the other be passed over.
        foreach (int bundle in new[] { 60101, 60202 })
            FarmHorseController.getInstance().requestBundle(bundle);
        farm.host.Run(2f);
        Assert.That(farm.host.World.FindComponents<UIItemBundleProfile>().Count(), Is.EqualTo(2));

        farm.clock.Advance(TimeSpan.FromDays(30));
        farm.host.Run(5f);
        Assert.That(farm.host.World.FindComponents<UIItemBundleProfile>(), Is.Empty);
    }

    /// <summary>It could not be handed over at once: the stable was full.</summary>
    [Test]
    public void aPaidOfferWaitsForItsBuyerAndCostsNothingMore()
    {
        using var farm = new FarmVisit();
        FarmHorseController.getInstance().requestBundle(60101);
        LocalBaseItem offer = ItemHelper.instance.getItem(60101)!;
        // Writes the debt by hand, as if the offer had been paid but not delivered.
        PlayerPrefsHelper.instance.setString(PlayerPrefsKey.PaidGoods, offer.uuid);
        // Time passes before the delivery, so the offer is no longer a fresh one when its buyer
        // returns.
        farm.clock.Advance(TimeSpan.FromDays(1.1));
        farm.host.Run(3f);
        // Read just before the delivery. The goods hold 100 gems, so any price taken in gems would
        // show in the sum.
        long gems = Gems;
        PaidGoods.buyOffer(offer, static _ => { });

        Assert.That((Gems, offer.itemEvent), Is.EqualTo((gems + 100, eItemEvent.OpenDone)));
    }

    /// <summary>The shop hands over what is owed. This horse comes when there is room, and no error until then.</summary>
    [Test]
    public void aPaidHorseWaitsForAStall()
    {
        // Five horses fill the stable, so the horse in the offer finds no stall at first.
        using var farm = new FarmVisit(horseCount: 5);
        FarmHorseController.getInstance().requestBundle(60301);
        PlayerPrefsHelper.instance.setString(PlayerPrefsKey.PaidGoods, ItemHelper.instance.getItem(60301)!.uuid);
        farm.host.Run(2f);
        farm.click("Shop", 1f);
        // The way back can be touched only if no error window lies over the shop.
        Assert.That((farm.host.CanTouch("TopBar/Back"), ItemHelper.instance.getMyAdultHorseCount()), Is.EqualTo((true, 5)));

        farm.click("TopBar/Back", 1f);
        ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.addSlot(1);
        // Opening the shop is what triggers the delivery, so it has to be entered again after the
        // stall is added.
        farm.click("Shop", 1f);
        Assert.That(ItemHelper.instance.getMyAdultHorseCount(), Is.EqualTo(6));
    }

    [Test]
    public void anOfferThatEndsAtTheTillIsStillHandedOver()
    {
        using var farm = new FarmVisit();
        InAppHelper.instance.initialize();
        // Without this money the purchase could not be confirmed further down.
        PlayMoney.addForLeague(1_000_000);
        FarmHorseController.getInstance().requestBundle(60101);
        LocalBaseItem offer = ItemHelper.instance.getItem(60101)!;
        farm.host.Run(1f);
        long gems = Gems;
        PaidGoods.buyOffer(offer, static _ => { });
        farm.host.Run(1f);
        // The offer ends after the till has opened and before Ok is clicked. The player must still
        // get the 100 gems.
        farm.clock.Advance(TimeSpan.FromDays(30));
        farm.host.Run(3f);
        farm.host.Click("Ok");
        farm.host.Run(3f);

        Assert.That((Gems, offer.itemEvent), Is.EqualTo((gems + 100, eItemEvent.OpenDone)));
    }

    [Test]
    public void aPowerCutAtTheTillLeavesWhatIsOwed()
    {
        using var farm = new FarmVisit();
        InAppHelper.instance.initialize();
        PlayMoney.addForLeague(1_000_000);
        FarmHorseController.getInstance().requestBundle(60101);
        farm.host.Run(1f);
        // Made after the money was put in, so that the payment itself is the moment of the cut and
        // not the filling of the purse. By then the debt must already be kept, or the player would
        // have paid for nothing.
        var cut = new PowerCut(PlayerPrefsKey.PlayMoney);
        PaidGoods.buyOffer(ItemHelper.instance.getItem(60101)!, static _ => { });
        farm.host.Run(1f);
        farm.host.Click("Ok");

        Assert.That(cut.hasKept(PlayerPrefsKey.PaidGoods));
    }

    /// <summary>The player asked for other horses than those that he saw.</summary>
    [Test]
    public void nobodyPaysForHorsesThatCameByThemselves()
    {
        using var farm = new FarmVisit();
        farm.host.Run(2f);
        GameUIHelper.getInstance().openShop(eShopCategory.Horse, eItemShopTab.None);
        farm.host.Run(1f);
        // Only opens the question. It stays open while 20 hours pass and the horses on offer are
        // replaced.
        farm.click("Renew");
        LocalMyHorses offers = farm.server.getDB<HorseDB>(nameof(eDB.Horse)).offers;
        string first = offers.getHorses()[0].uuid;
        farm.clock.Advance(TimeSpan.FromHours(20));
        farm.host.Run(3f);
        string next = offers.getHorses()[0].uuid;
        Assert.That(next, Is.Not.EqualTo(first));

        long gems = Gems;
        farm.click("Ok");
        // The question was about horses that are gone, so this Ok must neither take gems nor
        // change the new ones. Asked again about those, it does both.
        Assert.That((Gems, offers.getHorses()[0].uuid), Is.EqualTo((gems, next)));

        farm.click("Renew");
        farm.click("Ok");
        Assert.That((Gems < gems, offers.getHorses()[0].uuid != next), Is.EqualTo((true, true)), "those who still want others get them");
    }

    [Test]
    public void anOffersTimeGoesOnAfterEachReturn()
    {
        using var farm = new FarmVisit();
        // The clock stands still by itself. Each frame now moves it by its own length, so the
        // timers count down as in a real game.
        farm.host.World.FrameBegan += () => farm.clock.Advance(HeadlessHost.FrameSeconds);
        FarmHorseController.getInstance().requestBundle(60101);
        // Entering the farm builds the scene anew, so the offer is looked up again each time. Its
        // timer must still be running after the second and third arrival.
        for (int visit = 0; visit < 3; visit++)
        {
            farm.host.Run(3f);
            UIItemBundleProfile offer = farm.host.World.FindComponents<UIItemBundleProfile>().Single();
            string? shown = offer.m_txtTimer1!.Text;
            farm.host.Run(2f);
            Assert.That(offer.m_txtTimer1.Text, Is.Not.EqualTo(shown), $"visit {visit}");
            farm.enter();
        }
    }

    [Test]
    public void escapeLeavesThePurchaseAndNotTheShop()
    {
        using var farm = new FarmVisit();
        InAppHelper.instance.initialize();
        farm.host.Run(2f);
        farm.click("Shop");
        // Stays null until the shop answers, so a purchase that is left without any answer fails
        // the test too.
        ePurchaseFailure? answer = null;
        InAppHelper.instance.buy(GameTableHelper.instance.getRowList<InAppProductRow>(eTable.InAppProduct)[0].productId, (_, failure, _) => answer = failure);
        farm.host.Run(1f);

        // One press must cancel only the purchase on top, and the shop below has to remain.
        farm.host.Key(Key.Escape);
        farm.host.Run(1f);

        Assert.That(answer, Is.EqualTo(ePurchaseFailure.UserCancelled));
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIShopWindow));
    }

    /// <summary>A grown foal is shown at once, wherever the player is. Without an answer nothing could be bought any more.</summary>
    [Test]
    public void anotherSceneLeavesThePlayerAtTheTill()
    {
        using var farm = new FarmVisit();
        InAppHelper.instance.initialize();
        farm.host.Run(2f);
        InAppHelper.instance.buy(GameTableHelper.instance.getRowList<InAppProductRow>(eTable.InAppProduct)[0].productId, null);
        farm.host.Run(1f);
        // Loads the farm while the till is open. The cancel button must survive this, since
        // isBuying ends only with an answer.
        farm.enter();
        farm.click("Purchase/Panel/Cancel");

        Assert.That(InAppHelper.instance.isBuying, Is.False);
    }
}
