/*
 * Shows one offer of season points and buys it. build makes the card with empty texts, initialize
 * fills them from the offer's table row, and onBuy requests the points at once or, for a free
 * offer, after a rewarded ad has succeeded. A free offer also follows the timer of an item:
 * m_countdown writes the time left and locks the button until it runs out. A successful purchase
 * is reported to the season pass window, and the shop closes.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>An offer of points: for gold, for gems, or now and then for a short break.</summary>
public class UIPassExpShopItem : Component
{
    /// <summary>The item whose timer tells when the next free points are ready.</summary>
    private const int FreeTimerItem = 32;

    private readonly ItemCountdown m_countdown;

    private int m_passExpShopRowId;
    private Label m_expName = null!;
    private Image m_expIcon = null!;
    private Label m_expValue = null!;
    private Image m_priceIcon = null!;
    private Label m_price = null!;
    private UIInteractableButton m_button = null!;

    /// <summary>
    /// The callbacks use the label and the button only when they run, so the countdown can be made
    /// here, before build has set them.
    /// </summary>
    public UIPassExpShopItem() => m_countdown = new ItemCountdown(
        (_, h, m, s) => setFree(StringHelper.toCoolTime(h, m, s), isReady: false), () => setFree(StringHelper.get("label_free"), isReady: true));

    /// <summary>
    /// Looked up anew on each use; null when the table has no such row.
    /// </summary>
    private PassExpShopRow? row => GameTableHelper.instance.getRow<PassExpShopRow>(eTable.PassExpShop, m_passExpShopRowId);

    public void initialize()
    {
        if (row is not { } offer)
            return;

        GameResourceHelper resources = GameResourceHelper.getInstance();
        m_expName.Text = StringHelper.get(offer.nameId);
        m_expIcon.Sprite = resources.getSprite(offer.iconSpriteId);
        m_expValue.Text = $"+{StringHelper.getCommaInt(offer.passExp)}";
        if (offer.priceType == eShopPrice.Free)
        {
            // Ready is the starting state, and it stays if followTimer finds no timer item to
            // follow.
            setFree(StringHelper.get("label_free"), isReady: true);
            followTimer();
            return;
        }

        // A free offer has returned above and keeps the icon_ads picture from build; only a priced
        // one gets here.
        m_priceIcon.Sprite = resources.getSprite(offer.priceType);
        m_price.Text = StringHelper.getCommaInt(offer.priceValue);
    }

    public void onBuy()
    {
        if (row?.priceType != eShopPrice.Free)
            requestBuyPassExp();
        else
            GameAdHelper.getInstance().showReward(isSuccess =>
            {
                if (isSuccess)
                    requestBuyPassExp();
            });
    }

    /// <summary>The season has no level left to buy.</summary>
    public void setDisableBuy()
    {
        // The countdown has to stop, since its end would make the button interactable again.
        m_countdown.stop();
        m_button.setInteractable(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    internal static UIPassExpShopItem build(int rowId, float x)
    {
        var item = new UIPassExpShopItem { m_passExpShopRowId = rowId };
        FaceButton pay = Ui.priceButton("Buy", RectTransform.At(Anchor.Bottom, 0f, 20f, 200f, 66f), "icon_ads", "", item.onBuy);
        item.m_priceIcon = pay.icon;
        item.m_price = pay.text;
        item.m_button = Ui.interactable(pay);
        return Ui.card($"Offer{rowId}", RectTransform.At(Anchor.Bottom, x, 36f, 240f, 366f),
            item.m_expName = Ui.label("Name", RectTransform.TopBar(34f, 10f, 10f, 14f), "", 21f, weight: FontWeight.Black),
            Ui.box("Light", RectTransform.Fill(18f, 56f, 18f, 150f), Theme.well(Theme.Star), item.m_expIcon = Ui.icon("Icon", new RectTransform { SizeDelta = new(130f, 130f) }, null)),
            item.m_expValue = Ui.label("Points", RectTransform.BottomBar(40f, 10f, 10f, 98f), "", 30f, Theme.Magic, weight: FontWeight.Black), pay).Owner.Add(item);
    }

    private void setFree(string text, bool isReady)
    {
        m_price.Text = text;
        m_button.setInteractable(isReady);
    }

    private void followTimer()
    {
        if (ItemHelper.instance.getItem(FreeTimerItem) is { } timer)
            m_countdown.start(timer.uuid, timer.itemEvent);
    }

    private void requestBuyPassExp()
    {
        // No answer and a failed one both end here, and the window stays open.
        if (GameServer.getInstance().request<S2C_BuySeasonPassPoint>(new C2S_BuySeasonPassPoint { passExpShopId = m_passExpShopRowId }) is not { isSuccess: true } s2c)
            return;

        // cb is used only with an id, currencyItem only when present; the season pass window gets
        // its message either way.
        if (s2c.cb is { id.Length: > 0 } timer)
            GameCoolTimeHelper.getInstance().setHorseEventStart(timer);
        if (s2c.currencyItem is { } paid)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)paid.id), paid, null, isPlaySfx: true));
        GameUIHelper windows = GameUIHelper.getInstance();
        windows.sendMessageUI(eResource.UISeasonPassWindow, eMessageUI.BuySeasonPassPoint, s2c);
        windows.closeWindowByAnimation(eResource.UIPassExpShopWindow);
    }
}
