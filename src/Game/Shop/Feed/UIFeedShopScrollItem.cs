/*
 * Shows one feed for sale with its effect and the amount owned, and beside a horse offers to feed
 * it. The horse's uuid and the callback come in with initialize, the item with setData, and
 * refresh brings the amount, the button and the pointing hand up to date. Feeding itself is left
 * to whoever gave the callback.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Feed for sale. Beside a hungry horse it can be given to it as well.</summary>
public partial class UIFeedShopScrollItem : UIShopScrollItem
{
    // Snacks are crunched, meals are munched.
    private const int LastSnack = 12;

    private Label m_userCount = null!;
    private Label m_effect = null!;
    private UIInteractableButton? m_useButton;
    private SceneObject? m_useClickHandPosition;
    private UIClickHand? m_useClickHand;
    private string m_horseUuid = "";
    private Action<eItemEvent, object?>? cbReturnHorseEvent;

    public int itemId { get; private set; }

    private LocalMyHorse? horse => ItemHelper.instance.findSelectHorseByUuid(m_horseUuid);

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        // Taken before the base call, so that any refresh during it already knows the horse.
        if (baseData is Data data)
            (m_horseUuid, cbReturnHorseEvent) = (data.horseUuid, data.cbReturnHorseEvent);
        base.initialize(scrollView, baseData, itemIndex);
    }

    public override void setData(ShopRow sold)
    {
        base.setData(sold);
        // Has to be set before refresh, which looks up the amount owned by it.
        itemId = sold.itemId;
        refresh();
        if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, itemId) is { } item)
            m_effect.Text = ItemEffect.toText(item);
    }

    public override void refresh()
    {
        base.refresh();
        long count = ItemHelper.instance.getItemCount(itemId);
        m_userCount.Text = StringHelper.getCommaInt(count);
        m_useButton?.setInteractable(count > 0);
        // The hand points at the first card only, and needs a feeding button to point at.
        if (itemIndex != 0 || m_useClickHandPosition is null)
            return;

        // Something must be owned, and the horse must exist and be below full condition.
        bool isHungry = count > 0 && horse is not null && !isMaxCondition();
        GameUIHelper.getInstance().loadConditionClickHand(isHungry, m_useClickHandPosition, ref m_useClickHand);
    }

    public void onUseItem()
    {
        // Without a horse isMaxCondition is false and the next branch fails too, so a click does
        // nothing.
        if (isMaxCondition())
        {
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_condition_max"), false));
        }
        else if (horse is not null)
        {
            // In the feeding window this arrives at SetItemEvent, which makes the request.
            cbReturnHorseEvent?.Invoke(eItemEvent.Use, itemId);
            // Item 12 still sounds like a snack, 13 like a meal.
            GameSoundHelper.post(itemId <= LastSnack ? eSfxId.Horse_Eat_food_01 : eSfxId.Horse_Eat_food_02);
        }
    }

    /// <summary>
    /// Reaching naturalCondition is enough. With no horse or no settings row the answer is false.
    /// </summary>
    public bool isMaxCondition() =>
        horse is { } fed && GameTableHelper.instance.getRow<HorseDefaultRow>(eTable.HorseDefault, 1) is { } settings && fed.condition >= settings.naturalCondition;

    /// <summary>The same feed may be for sale at other prices too.</summary>
    protected override void refreshOwned()
    {
        // Beside a horse the cards of this item are enough; elsewhere the whole list is refreshed.
        if (scrollView is UIFeedShopScrollViewMini list)
            list.refreshItem(itemId);
        else
            scrollView?.refresh();
    }
}
