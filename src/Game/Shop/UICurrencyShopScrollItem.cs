/*
 * Sells one pack of currency by normal purchase, through the store or for free, each in its own
 * override of the base card. Each way first gets the goods, then sends the money flying to its
 * counter and has the race map and league windows refresh theirs. The store answers later than the
 * click, so that way must also work after the card is gone.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>A pack of gold or gems, perhaps with a reduction.</summary>
public class UICurrencyShopScrollItem : UIShopScrollItem
{
    internal const float Wide = 222f;
    internal const float High = 246f;

    private SceneObject m_sale = null!;
    private Label m_salePercent = null!;
    private Box m_well = null!;

    public override void setData(ShopRow sold)
    {
        base.setData(sold);
        // The flag is hidden at 0 percent or less, so the text set below is not seen then.
        m_sale.SetActive(sold.salePercent > 0);
        m_salePercent.Text = "-" + StringHelper.toPercent(sold.salePercent);
        m_well.Style = Theme.well(sold.itemId == (int)eCurrency.Gold ? Theme.Warm : Theme.Magic);
    }

    internal static SceneObject build()
    {
        var item = new UICurrencyShopScrollItem();
        item.m_sale = Ui.flag("Sale", RectTransform.At(Anchor.TopLeft, -2f, -2f, 84f, 38f), "", out item.m_salePercent).Owner;
        return ShopCard.build(item, new RectTransform { SizeDelta = new(Wide, High) }, out item.m_well, item.priceButton(RectTransform.BottomBar(54f, 12f, 12f, 12f)), item.m_sale);
    }

    protected override void requestBuyNormal()
    {
        if (farm.requestBuyShopItem(m_rowId) is not { isSuccess: true } answer)
            return;

        fly(answer.addItem);
        // The cost is posted under ShopGem whatever the row's price type is, while the money
        // gained finds its counter by its id.
        if (answer.costItem is { } cost)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.ShopGem, cost, m_icon.Owner, true));
        refreshCounters();
        FirebaseAnalytics.logIdEvent(eAnalystics.Buy_gold_Id, m_rowId);
    }

    protected override void buyInAppItem() => PaidGoods.buy(m_rowId, answer =>
    {
        // The window may have been closed while the store took its time.
        fly(answer.item);
        refreshCounters();
        // The goods and counters above are dealt with in any case; only redrawing the card needs
        // it alive and its row known.
        if (this.IsAlive() && row is { } sold)
            setData(sold);
    });

    protected override void requestBuyFreeItem()
    {
        // takeFree has to come first: the money is then read from the player's items and not from
        // an answer.
        if (takeFree() && GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, m_rowId) is { } sold && ItemHelper.instance.getItem(sold.itemId) is { } money)
        {
            fly(money);
            refreshCounters();
        }
    }

    private static void refreshCounters()
    {
        GameUIHelper.getInstance().sendMessageUI(eResource.UIRaceCountryMapWindow, eMessageUI.RefreshCurrency);
        GameUIHelper.getInstance().sendMessageUI(eResource.UILeagueWindow, eMessageUI.RefreshCurrency);
    }

    /// <summary>
    /// A card that is gone has no icon to start from, so null is passed as the starting object.
    /// </summary>
    private void fly(LocalBaseItem money) => GameMsgHelper.post(
        new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)money.id), money, this.IsAlive() ? m_icon.Owner : null, true));
}
