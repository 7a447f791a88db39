/*
 * Adds to the common shop card what an item does, how many the player owns and a heading over the
 * first of its kind. setData fills the card from its shop row and item row, while refresh renews
 * only what can change after a purchase. Since one item can be sold on several cards, a purchase
 * goes through the scroll view, which refreshes each card with the same itemId.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Something for a horse, with what it does and how many the player has.</summary>
public class UIItemShopScrollItem : UIShopScrollItem
{
    private Label m_userCount = null!;
    private Label m_effect = null!;
    private Box m_well = null!;
    private SceneObject m_owned = null!;
    private Label m_title = null!;
    private bool m_isFirstItem;

    public int itemId { get; private set; }

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        // Noted before the base call, so that a setData started from there already finds it when
        // it sets the title.
        m_isFirstItem = baseData is ItemData { isFirstItem: true };
        base.initialize(scrollView, baseData, itemIndex);
    }

    public override void setData(ShopRow sold)
    {
        base.setData(sold);
        // refresh counts by itemId, so the id must be set before it is called.
        itemId = sold.itemId;
        refresh();
        // Without an item row the owned count is still right, but effect, title and colour stay as
        // they were.
        if (tables.getRow<ItemRow>(eTable.Item, itemId) is not { } item)
            return;

        m_effect.Text = ItemEffect.toText(item);
        setTitle(item);
        m_well.Style = Theme.well((eItem)item.parentsType switch
        {
            eItem.Feed => Theme.Go,
            eItem.Equip => Theme.Calm,
            eItem.Growth => Theme.Magic,
            _ => Theme.Warm,
        });
    }

    public override void refresh()
    {
        base.refresh();
        long count = ItemHelper.instance.getItemCount(itemId);
        m_userCount.Text = StringHelper.getCommaInt(count);
        // The badge is hidden when the player has none.
        m_owned.SetActive(count > 0);
    }

    internal static SceneObject build()
    {
        var item = new UIItemShopScrollItem();
        item.m_owned = Ui.box("Owned", RectTransform.At(Anchor.TopRight, 4f, 4f, 62f, 36f), Theme.Pill, item.m_userCount = Ui.bold("Count", RectTransform.Fill(6f, 2f, 6f, 2f), "", 21f)).Owner;
        return ShopCard.build(item, new RectTransform { SizeDelta = new(212f, 366f) }, out item.m_well,
            item.m_effect = Ui.paragraph("Effect", RectTransform.TopBar(70f, 12f, 12f, 216f), "", 17f, Color.Hex(0x2C9A3A), Anchor.Top),
            item.m_owned,
            item.m_title = Ui.bold("Title", RectTransform.At(Anchor.TopLeft, 6f, 44f, 400f, 36f), "", 25f, align: Anchor.Left),
            item.priceButton(RectTransform.BottomBar(58f, 12f, 12f, 12f)));
    }

    /// <summary>
    /// The view's loop reaches this card too. In another kind of view the cast gives null and
    /// nothing happens.
    /// </summary>
    protected override void refreshOwned() => (scrollView as UIItemShopScrollView)?.refreshWithSameItemId(itemId);

    /// <summary>Over the first of a kind.</summary>
    private void setTitle(ItemRow item)
    {
        // The text is set on each card, but only the first of a kind shows it.
        m_title.Owner.SetActive(m_isFirstItem);
        m_title.Text = StringHelper.get((eItem)item.parentsType switch
        {
            eItem.Growth => "common_foal",
            eItem.Feed => "common_condition",
            eItem.Equip => "common_horseshoe",
            _ => "common_item_etc",
        });
    }

    public sealed class ItemData : Data
    {
        /// <summary>The first of its kind in the list.</summary>
        public bool isFirstItem;
    }
}
