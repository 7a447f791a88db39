/*
 * Walks from the farm's windows into the shop and back, and checks that whatever lies below is
 * still right after things changed above it. Each test builds its own FarmVisit, lets it run for
 * two seconds and then clicks widgets by their path or calls the game's helpers directly. Horses
 * are prepared by writing to the server's HorseDB before the window that shows them opens. Every
 * click or Escape is followed by some running time, because windows need frames to open, close and
 * refresh.
 */
using Engine.Input;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class WayFromShopTests
{
    /// <summary>The shop opens over nearly every window, and shows the player's horses again.</summary>
    [TestCase("Horse", "Info", eResource.UIHorseProfileWindow)]
    [TestCase("HorseHouse Card/Info", "Info", eResource.UIHorseProfileWindow)]
    [TestCase("Horse Feed", "Feed", eResource.UIFeedItemWindow)]
    [TestCase("HorseHouse Menu/Manage", "", eResource.UIHorseProfileScrollWindow)]
    [TestCase("Horse", "Feed Gold/Plus", eResource.UIShopWindow)]
    [TestCase("Horse MateChance/Renew", "Info MateChance/Renew", eResource.UIMateChanceInitWindow)]
    [TestCase("Horse Tabs/Tab2 Talents/Guide", "Info Tabs/Tab2 Talents/Guide", eResource.UIPotentialGuideWindow)]
    public void whatLiesBelowTheShopOpensFromItToo(string below, string way, eResource window)
    {
        using FarmVisit farm = createTiredFarm();
        farm.host.Run(2f);
        // Spaces part the steps and slashes stay inside a path. "Horse" with "Info" becomes Horse,
        // Gold/Plus, Tabs/Tab3, Own, Info. An empty way leaves a space at the end, which
        // RemoveEmptyEntries drops, so that case stops at Own.
        foreach (string step in $"{below} Gold/Plus Tabs/Tab3 Own {way}".Split(' ', StringSplitOptions.RemoveEmptyEntries))
            farm.click(step, 1.5f);
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(window), GameUIHelper.getInstance().windowHelper.getCurrentName());

        // Windows lie at different depths, so Escape is pressed until home is reached, five times
        // at most. Stopping there matters, as one more Escape would act on the home screen itself.
        for (int i = 0; i < 5 && !isHome(); i++)
        {
            farm.host.Key(Key.Escape);
            farm.host.Run(1f);
        }

        Assert.That(isHome());

        // Either button counts, since the way back may end at the farm or at a single building or
        // horse.
        bool isHome() => farm.host.CanTouch("Race") || farm.host.CanTouch("ToFarm");
    }

    [TestCase("Renew", eResource.UIMateChanceInitWindow)]
    [TestCase("Feed", eResource.UIFeedItemWindow)]
    public void aHorseSoldMeanwhileIsGivenNothingMore(string gift, eResource window)
    {
        using var farm = new FarmVisit(horseCount: 3);
        farm.host.Run(2f);
        LocalMyHorse horse = ItemHelper.instance.findSelectHorseByUuid(FarmHorseController.getInstance().curHorseUuid)!;
        // Set before the first click, so the windows are opened for a horse that already has no
        // chance left.
        horse.mateChance = 0;
        foreach (string step in new[] { "Horse", gift, "Gold/Plus" })
            farm.click(step, 1.5f);
        // The gift window must still exist under the shop at this point, or its absence at the end
        // would prove nothing.
        Assert.That(GameUIHelper.getInstance().isExistWindow(window));
        // Sold by request while the shop covers the window, so the window gets no click that could
        // tell it.
        FarmHorseController.getInstance().requestSellHorse(horse.uuid, null);
        farm.host.Run(1f);
        farm.host.Key(Key.Escape);
        farm.host.Run(1f);
        // One Escape has to be enough to leave the shop and find the gift window gone as well,
        // with a window that offers "Sell" ready for touch.
        Assert.That((GameUIHelper.getInstance().isExistWindow(window), farm.host.CanTouch("Sell")), Is.EqualTo((false, true)));
    }

    [Test]
    public void aStallionSoldMeanwhileIsNoFatherAnyMore()
    {
        using var farm = new FarmVisit(horseCount: 4);
        farm.host.Run(2f);
        foreach (string step in new[] { "Menu", "Breeding", "Studs", "Tabs/Tab2", "Gold/Plus" })
            farm.click(step, 1.5f);
        int fathers = countFathers();
        // A male, so that he is among the fathers counted, and not the current horse, so that
        // curHorseUuid still names a horse that exists after the sale.
        LocalMyHorse sold = farm.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses()
            .First(static horse => horse.gender == eGender.Male && horse.uuid != FarmHorseController.getInstance().curHorseUuid);
        FarmHorseController.getInstance().requestSellHorse(sold.uuid, null);
        // Leaves the shop, so that the list of studs below is what gets counted; it must be
        // shorter by exactly the one that was sold.
        farm.host.Key(Key.Escape);
        farm.host.Run(1f);
        Assert.That(countFathers(), Is.EqualTo(fathers - 1));

        int countFathers() => farm.host.World.FindComponents<UIStudOwnScrollItem>().Count();
    }

    /// <summary>The talents after a race lie higher than other windows, and lead to the shop when there is too little gold.</summary>
    [Test]
    public void aFullStableIsToldOfOverTheTalentsToo()
    {
        using var farm = new FarmVisit();
        farm.host.Run(2f);
        GameUIHelper windows = GameUIHelper.getInstance();
        // Opened on eUIPos.Top, and the shop is then opened from there. The message box has to
        // come out above both.
        windows.openGameWindow<UIWindow>(new UIHorseProfileWindowData { resourceId = eResource.UIHorsePotentialWindow, posLayer = eUIPos.Top, horse_uuid = FarmHorseController.getInstance().curHorseUuid });
        windows.cbGotoShop(eShopCategory.Horse);
        farm.host.Run(1f);
        FarmHorseController.getInstance().openHorseMsgBox(ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.uuid);
        farm.host.Run(1f);
        // Being touchable is the point: a box that opened beneath the talents or the shop would
        // exist, but its button could not be reached.
        Assert.That(farm.host.CanTouch("Panel/Cancel"));
    }

    /// <summary>Who lacks the gold to wake a talent is led to the shop.</summary>
    [Test]
    public void aLookAtAHorseEndsNoOtherScene()
    {
        using var farm = new FarmVisit();
        farm.host.Run(2f);
        // The horse is made ready for its talent in the server's record before the scene is
        // started, as the scene is to lead to the "Awake" button.
        LocalMyHorse horse = farm.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        (horse.subEvent, horse.potential) = (eItemEvent.ReadyPotential, ePotential.First);
        FarmHorseController.getInstance().setCutScene(horse.uuid, eCutScene.Cut_Potential);
        Assert.That(farm.host.RunUntil(() => farm.host.CanTouch("Awake"), 30f));
        // Goes to the shop while the scene is still waiting at "Awake", without pressing it.
        GameUIHelper.getInstance().cbGotoShop(eShopCategory.Horse);
        farm.host.Run(1f);
        foreach (string step in new[] { "Own", "Info" })
            farm.click(step, 1.5f);
        // Leaves the horse's window, the shop and the scene's own windows one by one. The count is
        // fixed, so a window added to this way needs another press.
        for (int i = 0; i < 4; i++)
        {
            farm.host.Key(Key.Escape);
            farm.host.Run(1f);
        }

        // Waits up to five seconds, since the way back to the horse's surroundings may need time
        // after the last Escape.
        Assert.That(farm.host.RunUntil(() => farm.host.CanTouch("ToFarm"), 5f), "nothing can be touched any more");
    }

    /// <summary>The player's horses, and all that can be done with them, are reached through the shop.</summary>
    [Test]
    public void talentsThatWereChangedFromTheShopAreShownBelowIt()
    {
        using var farm = new FarmVisit();
        farm.host.Run(2f);
        // The first slot is set to UnLock together with the talent, so that there is something to
        // lock once the horse is awake.
        LocalMyHorse horse = farm.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        (horse.subEvent, horse.potential, horse.potenSlot[0].itemEvent) = (eItemEvent.ReadyPotential, ePotential.First, eItemEvent.UnLock);
        FarmHorseController.getInstance().setCutScene(horse.uuid, eCutScene.Cut_Potential);
        Assert.That(farm.host.RunUntil(() => farm.host.CanTouch("Awake"), 30f));
        farm.click("Awake", 2f);
        // Makes sure the slot starts unlocked in the window below; only then does "Unlock" at the
        // end show a change.
        Assert.That(farm.host.CanTouch("Lock"));
        GameUIHelper.getInstance().cbGotoShop(eShopCategory.Horse);
        farm.host.Run(1f);
        // Locks the slot in the profile window that was reached through the shop, while the
        // talents window stays open underneath.
        foreach (string step in new[] { "Own", "Info", "Tabs/Tab2", "Lock" })
            farm.click(step, 1.5f);
        for (int i = 0; i < 3; i++)
        {
            farm.host.Key(Key.Escape);
            farm.host.Run(1f);
        }

        // After three Escapes the talents window must be the current one and offer "Unlock", so it
        // has to take over a change made in another window.
        Assert.That((GameUIHelper.getInstance().isCurrentWindow(eResource.UIHorsePotentialWindow), farm.host.CanTouch("Unlock")), Is.EqualTo((true, true)));
    }

    [Test]
    public void freeReductionsUsedUpFromTheShopAreNotOfferedBelowIt()
    {
        using var farm = new FarmVisit();
        farm.host.Run(2f);
        // The generator has to be running first, because "SpinWait" leads to the window for
        // shortening that wait.
        GameServer.getInstance().requestStartHorseEvent(ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator)!.uuid, "", eItemEvent.Opening);
        farm.host.Run(1f);
        farm.click("SpinWait", 1f);
        Assert.That(isFree());
        farm.click("Gold/Plus", 1f);
        // Uses up the day's free reductions at the server while the shop is open. The count is
        // asked for before each use, so the loop does not depend on how many a day allows; it ends
        // when the server reports none left.
        while (farm.server.request<S2C_GetDailyFreeReduceTimeCount>(new C2S_GetDailyFreeReduceTimeCount()).lastCount > 0)
            farm.server.request<S2C_UseDailyFreeReduceTimeCount>(new C2S_UseDailyFreeReduceTimeCount());
        farm.host.Key(Key.Escape);
        farm.host.Run(1f);
        // "Cash" shows that the window is back on top and in use, so the missing free button is
        // not just the sign of a closed window.
        Assert.That((farm.host.CanTouch("Cash"), isFree()), Is.EqualTo((true, false)));

        // Single throws unless exactly one such window exists, so each call also checks that it
        // was neither closed nor opened twice.
        bool isFree() => farm.host.World.FindComponents<UIHorseTimeReduceWindow>().Single().Owner.Find("Panel/Ads/Free")!.ActiveSelf;
    }

    /// <summary>The list of horses, which ends trainings too, is reached from the races through the shop.</summary>
    [Test]
    public void aTrainingThatEndsAmongTheRacesLeadsToTheTalents()
    {
        using var farm = new FarmVisit();
        farm.host.Run(2f);
        LocalMyHorse horse = farm.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        (horse.subEvent, horse.potential) = (eItemEvent.ReadyPotential, ePotential.First);
        // Moves to the races first, so the training scene starts away from the farm, as it can
        // when a training is ended from the list of horses.
        farm.click("Race", 2f);
        FarmHorseController.getInstance().setCutScene(horse.uuid, eCutScene.Cut_TrainDone, new LocalTraining(eTraining.Speed, 2));
        // Each button appears only when the step before it has played out, so it is waited for,
        // ten seconds at most, and a failure names the missing one.
        foreach (string step in new[] { "Skip", "Talents" })
        {
            Assert.That(farm.host.RunUntil(() => farm.host.CanTouch(step), 10f), step);
            farm.click(step, 1f);
        }

        Assert.That(farm.host.RunUntil(() => farm.host.CanTouch("Awake"), 10f));
    }

    /// <summary>None of its horses can breed any more, but for a ribbon.</summary>
    private static FarmVisit createTiredFarm()
    {
        var farm = new FarmVisit(horseCount: 3);
        // Written straight into the server's records before any window is opened. The caller owns
        // the visit and has to dispose of it.
        farm.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses().ForEach(static horse => horse.mateChance = 0);
        return farm;
    }
}
