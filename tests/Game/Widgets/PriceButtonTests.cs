/*
 * Checks that a button showing a price can be pressed just when the player has enough gold and
 * gems. s_offers names each case and gives the button's name and an action that opens its window.
 * The test works out the price, then isLit sets the player's currencies, opens the window, reads
 * the button and closes the window again. It is tried with the exact price and with one coin less
 * of each currency that the price asks for.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class PriceButtonTests
{
    private const int Price = 5;

    private static readonly Dictionary<string, (string button, Action<(int gold, int gem)> open)> s_offers = new()
    {
        ["a question"] = ("Ok", static price =>
        {
            UIMsgBox? box = GameUIHelper.getInstance().openOkCancelMsgBox("", "", eResource.UIMsgBoxCurrency, null, null);
            ((UIGameMsgBoxCurrency)box!).setCurrency(eCurrency.Gem, price.gem);
        }
        ),
        ["a shorter wait"] = ("Currency", static price => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITimeReduceWindowData
        {
            resourceId = eResource.UITimeReduceWindow,
            posLayer = eUIPos.Top,
            currencyType = eCurrency.Gem,
            currencyValue = price.gem,
        })),
        ["a foal from a hired stud"] = ("Mate", static _ =>
        {
            // Opens the window and calls its selection callback directly, in place of a choice in
            // a list. The price passed in is ignored, because the window takes its own from the
            // chosen stud.
            GameUIHelper.getInstance().openMatingWindow();
            GameUIHelper.getInstance().getWindow<UIMatingWindow>(nameof(eResource.UIMatingWindow))!.selectStudCallback(Stud.createHorse(), eStudHorse.Buy, Stud.id);
        }
        ),
    };

    /// <summary>
    /// Test names are collected before any test runs, so this touches the keys alone and no game
    /// table.
    /// </summary>
    private static IEnumerable<string> Names => s_offers.Keys;

    /// <summary>
    /// Looked up at each use, which puts the reading of the table inside the test, after the farm
    /// visit has been set up.
    /// </summary>
    private static MatingHorseRow Stud => GameTableHelper.instance.getRowList<MatingHorseRow>(eTable.MatingHorse).First(static row => row.buyType == eCurrency.Gem);

    [TestCaseSource(nameof(Names))]
    public void aButtonWithAPriceIsLitOnlyForWhoCanPay(string name)
    {
        using var farm = new FarmVisit();
        var (button, open) = s_offers[name];
        (int gold, int gem) price = (0, Price);
        // The cost depends on the mare and the stud, so it is calculated rather than set to Price,
        // and may include gold.
        if (button == "Mate")
            GameServer.calcMatingCost(ItemHelper.instance.findHorseAdultByGender(eGender.Female)!, Stud.createHorse(), eStudHorse.Buy, Stud.id, out price.gold, out price.gem);

        Assert.That(isLit(price.gold, price.gem), "it can be paid");
        Assert.That(isLit(price.gold, price.gem - 1), Is.False, "a gem is missing");
        // Without a price in gold, one less would be a negative amount.
        if (price.gold > 0)
            Assert.That(isLit(price.gold - 1, price.gem), Is.False, "gold is missing");

        // The parameters are what the player owns; the price comes from the enclosing test and
        // stays the same between calls.
        bool isLit(int gold, int gem)
        {
            ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = gold;
            ItemHelper.instance.getCurrencyItem(eCurrency.Gem)!.count = gem;
            open(price);
            farm.host.Run(0.6f);
            // Single throws unless exactly one button has the name, so the windows of the previous
            // call must be gone by now.
            bool isLit = farm.host.World.FindComponents<UIInteractableButton>().Single(each => each.Owner.Name == button).isInteractable();
            GameUIHelper.getInstance().closeAllWindow();
            farm.host.Run(0.2f);
            return isLit;
        }
    }
}
