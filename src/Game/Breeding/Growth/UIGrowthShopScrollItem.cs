/*
 * Runs one card of the growth shop, from filling it with its item to buying and using that item.
 * initialize reads the tables, shows price and effect, and asks the server how many the player
 * owns. Buying and using go to the server as well, and the counts on the card come from its
 * answers. The use button depends on the owned count, the use count and the foal's odds, so a
 * change to the first or the last checks it again. After a use, the new odds also go to the scroll
 * view and the window.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>Milk, a brush or a ball: buys it, and gives it to the foal. Some help only a few times.</summary>
public partial class UIGrowthShopScrollItem : UIScrollItem
{
    private const float Certain = 100f;

    private static readonly Color s_helps = Color.Hex(0x2C9A3A);

    private Label m_itemName = null!;
    private Label m_itemEffect = null!;
    private Label m_currencyValue = null!;
    private Label m_haveCount = null!;
    private Label m_useText = null!;
    private Image m_itemIcon = null!;
    private Image m_currencyIcon = null!;

    /// <summary>The ground that a foal will like better for it.</summary>
    private Image m_growthTrackIcon = null!;

    private UIInteractableButton m_useButton = null!;
    private int m_itemId;
    private int m_shopId;
    private long m_itemCount;
    private eBuff m_buffType;
    private LocalGrowthProbabilityItem? m_growthProbabilityItem;
    private int m_curUseCount;
    private int m_maxUseCount;
    private string m_effect = "";

    /// <summary>
    /// A limit of 0 means none. With a limit of 3, counts 0 to 2 leave the item usable and 3 uses
    /// it up.
    /// </summary>
    private bool isUsedUp => m_maxUseCount > 0 && m_curUseCount >= m_maxUseCount;

    /// <summary>Whether this foal still gains by it. Who buys one all the same keeps it for the next.</summary>
    private bool isHelping => !isUsedUp && m_growthProbabilityItem is { } odds && odds.isEnableUse()
        && (odds.growthType != eGrowth.Track || odds.getProbability(m_buffType) < Certain);

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        (m_itemId, m_shopId) = (data.itemRow.id, data.shopRow.id);
        // May be null; then the item counts as no help and can't be used.
        m_growthProbabilityItem = data.growthProbabilityItem;
        if (tables.getRow<ItemGrowthRow>(eTable.ItemGrowth, m_itemId) is { } growth && tables.getRow<BuffRow>(eTable.Buff, growth.effectTypeId) is { } buff)
        {
            m_buffType = buff.effectType;
            m_effect = StringHelper.get(buff.nameId, growth.value);
        }

        // Just the three track buffs point to a ground; for the rest the result is null and the
        // icon is hidden.
        ePreferenceTrack? track = m_buffType switch
        {
            eBuff.GrassTrackUp => ePreferenceTrack.Grass,
            eBuff.SandTrackUp => ePreferenceTrack.Sand,
            eBuff.SynticTrackUp => ePreferenceTrack.Road,
            _ => null,
        };
        m_growthTrackIcon.Owner.SetActive(track is not null);
        if (track is { } ground)
            m_growthTrackIcon.Sprite = GameResourceHelper.getInstance().getSprite(ground);

        // Any price type but Gold is shown as gems.
        bool isGold = data.shopRow.priceType == (int)eShopPrice.Gold;
        m_currencyIcon.Sprite = GameResourceHelper.getInstance().getSprite(isGold ? eCurrency.Gold : eCurrency.Gem);
        m_currencyValue.Text = StringHelper.getCommaInt(data.shopRow.priceValue);
        m_itemName.Text = StringHelper.get(data.itemRow.nameId);
        m_itemIcon.Sprite = GameResourceHelper.getInstance().getSprite(data.itemRow.iconSpriteId);
        // Must be known before setUseCount, whose text compares the count with it. The limit
        // depends on the grade as well as the item.
        m_maxUseCount = tables.getTable<GrowItemTable>(eTable.GrowItem).findUseLimitCount(data.matingHighestHorseGrade, m_itemId);
        setUseCount(data.growItemUseCount);
        // Starts at 0, which keeps the use button off until the server tells the real number.
        setItemCount(0);
        GameServer.getInstance().requestCallback<S2C_GetItem>(new C2S_GetItem { itemId = m_itemId }, answer => setItemCount(answer.item?.count ?? 0));
    }

    /// <summary>
    /// New odds can end an item's help, as when a track reaches 100, so the button is checked
    /// again.
    /// </summary>
    public void setOdds(LocalGrowthProbabilityItem odds)
    {
        m_growthProbabilityItem = odds;
        checkInteractableUseButton();
    }

    public void onBuy()
    {
        if (FarmHorseController.getInstance().requestBuyShopItem(m_shopId) is not { isSuccess: true } answer)
            return;

        // An answer that names no item leaves the shown count as it was.
        setItemCount(answer.addItem?.count ?? m_itemCount);
        // The cost is sent on with the item's icon, and childType decides which currency display
        // it belongs to.
        if (answer.costItem is { } cost)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)cost.childType), cost, m_itemIcon.Owner, true));
    }

    public void onUse() => GameServer.getInstance().requestCallback<S2C_UseGrowthItem>(
        new C2S_UseGrowthItem { horseUuid = (scrollView as UIGrowthShopScrollView)?.horseUuid ?? "", itemId = m_itemId },
        answer =>
        {
            // Without odds in the answer nothing on the card changes and nothing is logged.
            if (answer.growthProbabilityItem is not { } odds)
                return;

            // Logged before the test below, so a use counts even if the card is gone when the
            // answer comes.
            FirebaseAnalytics.logIdEvent(odds.growthType switch
            {
                eGrowth.Track => eAnalystics.Use_Item_track_Id,
                eGrowth.Quality => eAnalystics.Use_Item_quality_Id,
                _ => eAnalystics.Use_Item_grade_Id,
            }, m_itemId);
            if (!this.IsAlive())
                return;

            // The use count goes first: setItemCount checks the button, and that check reads
            // whether the item is used up.
            setUseCount(answer.growItemUseCount);
            setItemCount(answer.useItem.count);
            (scrollView as UIGrowthShopScrollView)?.refreshInteractableUseButtons(odds);
            // The window may have been closed in the meantime; then there is no panel to refresh.
            GameUIHelper.getInstance().getWindow<UIGrowthShopWindow>(nameof(eResource.UIGrowthShopWindow))?.refreshGrowthPanel(odds);
        });

    private void setItemCount(long count)
    {
        // Answers from the server can arrive after the card is destroyed, and its labels must not
        // be touched then.
        if (!this.IsAlive())
            return;

        m_itemCount = count;
        m_haveCount.Text = StringHelper.getCommaInt(count);
        checkInteractableUseButton();
    }

    private void setUseCount(int count)
    {
        m_curUseCount = count;
        // With a limit of 3, one use shows 1 and 3, and three uses show that all is given; without
        // a limit it is the plain word for use.
        m_useText.Text = isUsedUp ? StringHelper.get("growth_given") : m_maxUseCount == 0 ? StringHelper.get("common_use") : StringHelper.get("use_left", count, m_maxUseCount);
    }

    private void checkInteractableUseButton()
    {
        // Owning one is not enough, it must also help this foal. The text below looks at the help
        // alone, so an item that isn't owned still shows its effect.
        m_useButton.setInteractable(m_itemCount > 0 && isHelping);
        m_itemEffect.Text = isHelping ? m_effect : StringHelper.get("growth_next_foal");
        m_itemEffect.Color = isHelping ? s_helps : Theme.InkSoft;
    }

    /// <summary>
    /// What the list hands to initialize for one card: the shop offer, its item, and the state of
    /// the foal at that time.
    /// </summary>
    public class Data : BaseData
    {
        /// <summary>Decides how often an item may be given.</summary>
        public eHorseGrade matingHighestHorseGrade;

        public ShopRow shopRow = null!;
        public ItemRow itemRow = null!;
        public LocalGrowthProbabilityItem? growthProbabilityItem;
        public int growItemUseCount;
    }
}
