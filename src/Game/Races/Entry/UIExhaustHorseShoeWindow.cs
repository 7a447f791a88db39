/*
 * Offers a purchase when a horseshoe is worn out, and either a change to another or a plain
 * cancel. initialize takes the item from the window data, chooses between these two modes and
 * looks up the shop's offer. It leaves the item and shop ids in fields, which the button handlers
 * use later, so it has to run before them. Buying and changing both end by turning open windows to
 * the horseshoe tab and closing this one.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The horseshoes are worn out: offers new ones, or a change to others.</summary>
public partial class UIExhaustHorseShoeWindow : UIGameWindow
{
    /// <summary>
    /// Has its profile from the start because build reads it right after constructing the window.
    /// </summary>
    private readonly UIItemInfo m_item = new() { m_proFile = new UIItemProfile() };
    private Label m_itemBuyCount = null!;
    private Image m_buyCurrencyIcon = null!;
    private Label m_buyCurrencyValue = null!;
    private Label m_description = null!;
    private FaceButton m_buyButton = null!;
    private SceneObject m_changeEquipButton = null!;
    private SceneObject m_cancelButton = null!;
    /// <summary>
    /// Set only when the shop has an offer; without one the buy button is hidden.
    /// </summary>
    private int m_shopId;
    private int m_itemId;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Data of another type leaves the window as it was built.
        if (data is not UIExhaustHorseShoeWindowData shoe)
            return;

        m_itemId = shoe.itemId;
        m_item.setSelect(m_itemId);
        // The two buttons share one place, so their states must stay opposite.
        m_changeEquipButton.SetActive(shoe.isChangeEquip);
        m_cancelButton.SetActive(!shoe.isChangeEquip);
        m_description.Text = StringHelper.get(shoe.isChangeEquip ? "system_item_exhaust02" : "system_item_buy");
        // The search goes by item id; the id of the row found is what a purchase needs.
        ShopRow? offer = GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).findFirst(m_itemId);
        m_buyButton.Owner.SetActive(offer is not null);
        if (offer is null)
            return;

        m_shopId = offer.id;
        m_itemBuyCount.Text = StringHelper.toCount(offer.itemCount, isDigit: true);
        m_buyCurrencyIcon.Sprite = GameResourceHelper.getInstance().getSprite((eShopPrice)offer.priceType);
        m_buyCurrencyValue.Text = StringHelper.getCommaInt(offer.priceValue);
    }

    public override void refresh()
    {
        base.refresh();
        // Selects the item again, but does not read the offer or price anew.
        m_item.setSelect(m_itemId);
    }

    public void onBuy()
    {
        // No answer and a failed one are treated alike: the window stays open and nothing is
        // posted.
        if (FarmHorseController.getInstance().requestBuyShopItem(m_shopId) is not { isSuccess: true } answer)
            return;

        // A success may come without a cost item; then no currency message is sent.
        if (answer.costItem is { } cost)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)cost.childType), cost, null, true));
        selectEquipTab();
        onClose();
    }

    /// <summary>Back to the horseshoes, to put others on.</summary>
    public void onChangeEquip()
    {
        // Unlike onBuy, this also closes the race selection.
        GameUIHelper.getInstance().closeWindowByAnimation(eResource.UIRaceSelectWindow);
        selectEquipTab();
        onClose();
    }

    /// <summary>
    /// Turns whichever of the two windows is found to the horseshoe tab, with this item; one that
    /// is not found is skipped.
    /// </summary>
    private void selectEquipTab()
    {
        GameUIHelper windows = GameUIHelper.getInstance();
        windows.getWindow<UIRaceStartWindow>(nameof(eResource.UIRaceStartWindow))?.selectEquipTab(UIEquipTab.eTabId.Shoe, m_itemId);
        windows.getWindow<UIBoxWindow>(nameof(eResource.UIBoxWindow))?.selectEquipTab(UIEquipTab.eTabId.Shoe, m_itemId);
    }
}
