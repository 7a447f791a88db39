/*
 * A shop card for an item, showing its effect, a colour for its type and the number owned. setData
 * fills the whole card from a shop row, while refresh renews only the count. After a successful
 * purchase, paid or free, the card asks its scroll view to refresh the cards by item id. The texts
 * come from a different table for each item type.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>Something for a horse, with what it does and how many the player has.</summary>
public class UIItemShopScrollItem : UIShopScrollItem
{
    private Label m_userCount = null!;
    private Label m_effect = null!;
    private Box m_well = null!;
    private SceneObject m_owned = null!;

    public int itemId { get; private set; }

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void setData(ShopRow sold)
    {
        base.setData(sold);
        // Set before refresh, which looks up the count by this id.
        itemId = sold.itemId;
        refresh();
        // Without an item row the count is still up to date, but the effect and the colour are
        // left alone.
        if (tables.getRow<ItemRow>(eTable.Item, itemId) is not { } item)
            return;

        m_effect.Text = getEffect(item);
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
        // At 0 the badge is hidden; 1234 reads 1,234 in an English culture.
        long count = ItemHelper.instance.getItemCount(itemId);
        m_userCount.Text = count.ToString("N0", CultureInfo.CurrentCulture);
        m_owned.SetActive(count > 0);
    }

    internal static SceneObject build()
    {
        var item = new UIItemShopScrollItem();
        item.m_owned = Ui.box("Owned", RectTransform.At(Anchor.TopRight, 4f, 4f, 62f, 36f), Theme.Pill, item.m_userCount = Ui.bold("Count", RectTransform.Fill(6f, 2f, 6f, 2f), "", 21f)).Owner;
        return ShopCard.build(item, new RectTransform { SizeDelta = new(212f, 366f) }, out item.m_well,
            item.m_effect = Ui.paragraph("Effect", RectTransform.TopBar(70f, 12f, 12f, 216f), "", 17f, Color.Hex(0x2C9A3A), Anchor.Top),
            item.m_owned,
            item.priceButton(RectTransform.BottomBar(58f, 12f, 12f, 12f)));
    }

    protected override void requestBuyNormal()
    {
        // Only a purchase that reports success leads to a refresh; the same holds for free items.
        if (buyForMoney())
            refreshOwned();
    }

    protected override void requestBuyFreeItem()
    {
        if (takeFree())
            refreshOwned();
    }

    /// <summary>
    /// A missing row in the type's own table makes the guard fail, and the item's description is
    /// used instead. Gear gets one line per status: types and values are paired up to the end of
    /// the shorter list, and a value of 0.125 is shown as 12.5. Types without a positive name id
    /// give an empty text, which is filtered out so that no blank lines remain.
    /// </summary>
    private static string getEffect(ItemRow item) => (eItem)item.parentsType switch
    {
        eItem.Feed when tables.getRow<ItemConditionRow>(eTable.ItemCondition, item.id) is { } feed => getBuff(feed.effectType, feed.value),
        eItem.Growth when tables.getRow<ItemGrowthRow>(eTable.ItemGrowth, item.id) is { } growth => getBuff(growth.effectTypeId, growth.value),
        eItem.Equip when tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is { } equip => string.Join('\n', equip.statusTypes.Zip(equip.statusValues, static (type, value) =>
            tables.getTable<BuffTable>(eTable.Buff).getNameId((eBuff)type) is > 0 and var nameId ? StringHelper.get(nameId, (value * 100f).ToString("0.#", CultureInfo.CurrentCulture)) : "").Where(static text => text.Length > 0)),
        _ => StringHelper.get(item.descriptionId),
    };

    /// <summary>
    /// An unknown buff gives an empty text; the value goes in as it is, without the factor of 100
    /// that gear gets.
    /// </summary>
    private static string getBuff(int id, object value) => tables.getRow<BuffRow>(eTable.Buff, id) is { } buff ? StringHelper.get(buff.nameId, value) : "";

    /// <summary>
    /// Does nothing when the card sits in another kind of scroll view or in none.
    /// </summary>
    private void refreshOwned() => (scrollView as UIItemShopScrollView)?.refreshWithSameItemId(itemId);
}
