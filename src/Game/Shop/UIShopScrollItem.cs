using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>
/// Something for sale: its price is gold, gems, real money, or a short break every now and then. A touch buys it. Each kind
/// of goods asks for it in its own way.
/// </summary>
public partial class UIShopScrollItem : UIScrollItem
{
    public Label m_name = null!;
    public Label m_count = null!;
    public Image m_icon = null!;

    /// <summary>What the price looks like: gold, gems, free, store.</summary>
    public SceneObject[] stateObjs = [];

    public Label m_normalPrice = null!;
    public Image m_imgCost = null!;

    /// <summary>Free now, or how long until it is again.</summary>
    public SceneObject m_FreeParent = null!;

    public SceneObject m_coolTimeParent = null!;
    public Label m_coolTime = null!;
    public Label m_inappPrice = null!;

    /// <summary>Grey while the player's level is too low, or while what is free has to be waited for.</summary>
    private LevelLock? m_buyButton;

    protected int m_rowId;
    protected eShopPrice m_type;

    private readonly ItemCountdown m_countdown;

    public UIShopScrollItem() => m_countdown = new ItemCountdown((_, hours, minutes, seconds) => m_coolTime.Text = StringHelper.toCoolTime(hours, minutes, seconds), () => showFree(isWaiting: false));

    protected ShopRow? row => GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, m_rowId);

    protected static FarmHorseController farm => FarmHorseController.getInstance();

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        m_rowId = (baseData as Data)?.rowId ?? 0;
        Owner.SetActive(row is { active: true });
        if (row is { active: true } sold)
            setData(sold);
    }

    public virtual void setData(ShopRow sold)
    {
        m_name.Text = StringHelper.get(sold.nameId);
        m_count.Text = StringHelper.toCount(sold.minItemCount, sold.maxItemCount, true);
        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(sold.iconId);
        m_type = (eShopPrice)sold.priceType;
        foreach (SceneObject look in stateObjs)
            look.SetActive(false);
        if (m_buyButton?.refresh(sold) == true)
            return;

        stateObjs.ElementAtOrDefault(sold.priceType - 1)?.SetActive(true);
        if (m_type == eShopPrice.Inapp)
            m_inappPrice.Text = GameInAppHelper.getInstance().getPrice(sold.priceValue);
        else if (m_type == eShopPrice.Free)
            refreshFree();
        else
            setNormalData(sold.priceValue, m_type);
    }

    /// <summary>What is free may have been taken in another window.</summary>
    public override void refresh()
    {
        if (m_type == eShopPrice.Free && m_FreeParent.Parent is { ActiveSelf: true })
            refreshFree();
    }

    public override void onClick()
    {
        if (m_type == eShopPrice.Inapp)
            buyInAppItem();
        else if (m_type == eShopPrice.Free)
            showAd();
        else
            requestBuyNormal();
    }

    public override void Dispose(bool disposing)
    {
        m_countdown.stop();
        base.Dispose(disposing);
    }

    protected virtual void buyInAppItem()
    {
    }

    protected virtual void requestBuyNormal()
    {
        if (buyForMoney())
            refreshOwned();
    }

    protected virtual void requestBuyFreeItem()
    {
        if (takeFree())
            refreshOwned();
    }

    /// <summary>The player has more of it now.</summary>
    protected virtual void refreshOwned() => refresh();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    /// <summary>Buys for gold or gems, which fly off.</summary>
    protected bool buyForMoney()
    {
        if (farm.requestBuyShopItem(m_rowId) is not { isSuccess: true } answer)
            return false;

        if (answer.costItem is { } cost)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)cost.childType), cost, m_icon.Owner, true));
        return true;
    }

    /// <summary>Takes what is free now. Then it has to be waited for.</summary>
    protected bool takeFree()
    {
        if (!m_FreeParent.ActiveSelf || farm.requestBuyFreeShopItem(m_rowId) is not { isSuccess: true } answer)
            return false;

        GameCoolTimeHelper.getInstance().setHorseEventStart(answer.cb);
        refreshFree();
        return true;
    }

    private void setNormalData(int price, eShopPrice priceType)
    {
        m_normalPrice.Text = StringHelper.getCommaInt(price);
        m_imgCost.Sprite = GameResourceHelper.getInstance().getSprite(priceType == eShopPrice.Cash ? eCurrency.Gem : eCurrency.Gold);
    }

    private void showAd()
    {
        if (m_FreeParent.ActiveSelf)
        {
            GameAdHelper.getInstance().showReward(isSuccess =>
            {
                if (!isSuccess || !this.IsAlive())
                    return;

                logFirebaseEvent();
                requestBuyFreeItem();
            });
        }
    }

    private void refreshFree()
    {
        bool isWaiting = row is { } sold && ItemHelper.instance.getItem(sold.makerId) is { } maker
            && GameCoolTimeHelper.getInstance().findCoolTime(maker.uuid, (int)maker.itemEvent) is { } timer && TimeHelper.isCoolTime(timer.coolTime)
            && m_countdown.start(maker.uuid, maker.itemEvent);
        showFree(isWaiting);
    }

    private void showFree(bool isWaiting)
    {
        if (!this.IsAlive())
            return;

        m_FreeParent.SetActive(!isWaiting);
        m_coolTimeParent.SetActive(isWaiting);
        m_buyButton?.setInteractable(!isWaiting);
    }

    private void logFirebaseEvent()
    {
        eAnalystics? logged = row?.category switch
        {
            eShopCategory.Currency => row.itemId == (int)eCurrency.Gold ? eAnalystics.Ads_Shop_gold : eAnalystics.Ads_Shop_cash,
            eShopCategory.Feed => eAnalystics.Ads_Shop_feed,
            eShopCategory.Ticket => eAnalystics.Ads_Shop_Race_Watching_Ticket,
            _ => null,
        };
        if (logged is { } kind)
            FirebaseAnalytics.logAdsEvent(kind);
    }

    public class Data : BaseData
    {
        public int rowId;

        /// <summary>Whom the goods are for, if they can be used at once.</summary>
        public string horseUuid = "";

        public Action<eItemEvent, object?>? cbReturnHorseEvent;
    }
}
