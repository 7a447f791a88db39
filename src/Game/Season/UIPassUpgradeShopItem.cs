/*
 * Shows one offer of the premium pass and starts its purchase. build makes the card with blank
 * texts and initialize fills them from the PassInApp row; without a row the texts stay blank and
 * onBuy does nothing. PaidGoods runs the purchase and gets showPass as a callback, which shows the
 * gift, tells the season pass window and closes the shop.
 */
using Fernhoof.Rewards;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>One offer of the premium pass; the better one comes with a gift and a head start.</summary>
public class UIPassUpgradeShopItem : Component
{
    private int m_passInAppRowId;
    private Label m_title = null!;
    private SceneObject m_bonus = null!;
    private Image m_bonusIcon = null!;
    private Label m_bonusCount = null!;
    private Label m_price = null!;
    private SceneObject m_sale = null!;
    private Label m_saleValue = null!;

    private PassInAppRow? row => GameTableHelper.instance.getRow<PassInAppRow>(eTable.PassInApp, m_passInAppRowId);

    public void initialize()
    {
        if (row is not { } offer)
            return;

        // Without a gift, at an id of 0, the group is hidden and no sprite is looked up.
        bool isBonus = offer.bonusItemId > 0;
        m_title.Text = PaidGoods.getTitle(offer);
        m_bonus.SetActive(isBonus);
        m_bonusIcon.Sprite = isBonus ? GameResourceHelper.getInstance().getItemSprite(offer.bonusItemId) : null;
        m_bonusCount.Text = StringHelper.toCount(offer.bonusItemCount, isDigit: true);
        // A salePercent of 20 shows the flag, with a minus before the percentage; 0 hides it, so
        // the text set below is not seen.
        m_sale.SetActive(offer.salePercent > 0);
        m_saleValue.Text = "-" + StringHelper.toPercent(offer.salePercent);
        // getPrice can give null, for which the button is left without a text.
        m_price.Text = GameInAppHelper.getInstance().getPrice(offer.inAppId) ?? "";
    }

    public void onBuy()
    {
        if (row is { } offer)
            PaidGoods.buyPass(offer, showPass);
    }

    internal static UIPassUpgradeShopItem build(int rowId, float x)
    {
        var item = new UIPassUpgradeShopItem { m_passInAppRowId = rowId };
        FaceButton buy = Ui.button("Buy", RectTransform.At(Anchor.Bottom, 0f, 22f, 230f, 70f), "", item.onBuy);
        item.m_price = buy.text;
        item.m_sale = Ui.flag("Sale", RectTransform.At(Anchor.TopRight, 12f, 12f, 84f, 38f), "", out item.m_saleValue);
        item.m_bonus = Ui.group("Bonus", RectTransform.BottomBar(60f, 20f, 20f, 100f),
            item.m_bonusIcon = Ui.icon("Icon", RectTransform.At(Anchor.Center, -56f, 0f, 56f, 56f), null),
            item.m_bonusCount = Ui.label("Count", RectTransform.At(Anchor.Center, 46f, 0f, 120f, 44f), "", 28f, align: Anchor.Left, weight: FontWeight.Black));
        return Ui.card($"Offer{rowId}", RectTransform.At(Anchor.Bottom, x, 36f, 312f, 396f),
            item.m_title = Ui.paragraph("Title", RectTransform.TopBar(60f, 16f, 16f, 16f), "", 23f, align: Anchor.Center),
            Ui.box("Light", RectTransform.Fill(22f, 84f, 22f, 168f), Theme.well(Theme.Magic), Ui.icon("Icon", new RectTransform { SizeDelta = new(126f, 126f) }, "icon_season_pass_premium")),
            item.m_bonus, buy, item.m_sale).Owner.Add(item);
    }

    private void showPass(S2C_BuyPremiumPass s2c)
    {
        // The gift starts at this card's bonus icon, so it is shown before the window with that
        // icon begins to close.
        if (s2c.bonusItem is { } bonus)
            GiftShow.show(bonus, s2c.receiveBonusItemCount, m_bonusIcon.Owner);
        GameUIHelper windows = GameUIHelper.getInstance();
        windows.sendMessageUI(eResource.UISeasonPassWindow, eMessageUI.UpgradeSeasonPass, s2c);
        windows.closeWindowByAnimation(eResource.UIPassUpgradeShopWindow);
    }
}
