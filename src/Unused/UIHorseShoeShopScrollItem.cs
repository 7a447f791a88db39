/*
 * Shows one horseshoe offer as a card with its effect and the number the player owns. setData lets
 * the base class fill in the offer, then adds the two texts of its own; after a free purchase only
 * the owned number is read again. build makes the card and sets the fields on the same component
 * that it adds to the card.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Horseshoes for sale, with what they do and how many the player has.</summary>
public class UIHorseShoeShopScrollItem : UIShopScrollItem
{
    private Label m_userCount = null!;
    private Label m_effect = null!;
    private int m_itemId;

    public override void setData(ShopRow sold)
    {
        base.setData(sold);
        m_itemId = sold.itemId;
        // The count is looked up by m_itemId, so that has to be set first.
        refresh();
        if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, m_itemId) is { } item)
            m_effect.Text = ItemEffect.toText(item);
    }

    public override void refresh() => m_userCount.Text = StringHelper.getCommaInt(ItemHelper.instance.getItemCount(m_itemId));

    internal static SceneObject build()
    {
        var shoe = new UIHorseShoeShopScrollItem();
        return Ui.card("Shoes", new RectTransform { SizeDelta = new(180f, 254f) },
            shoe.m_name = Ui.label("Name", RectTransform.TopBar(30f, 10f, 10f, 10f), "", 19f, Theme.Ink, Anchor.Center, FontWeight.Black),
            shoe.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -42f, 74f, 74f), null),
            Ui.count("Owned", RectTransform.At(Anchor.Top, 52f, -88f, 46f, 32f), "", out shoe.m_userCount),
            shoe.m_effect = Ui.paragraph("Effect", RectTransform.TopBar(44f, 8f, 8f, 120f), "", 16f, Color.Hex(0x2C9A3A), Anchor.Center),
            shoe.m_count = Ui.label("Count", RectTransform.TopBar(22f, 8f, 8f, 162f), "", 16f, Theme.InkSoft),
            shoe.priceButton(RectTransform.At(Anchor.Bottom, 0f, 12f, 156f, 56f))).Owner.Add(shoe).Owner;
    }

    /// <summary>Free ones can be taken again and again.</summary>
    protected override void requestBuyFreeItem()
    {
        // A null or failed answer leaves the card as it is; only a success can have changed the
        // count.
        if (farm.requestBuyShopItem(m_rowId) is { isSuccess: true })
            refresh();
    }
}
