/*
 * Fills the list on initialize with a card for each row that the shop table gives for the
 * HorseShoe category, handing over just the row's id.
 */
using Fernhoof.Items;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>All horseshoes there are to buy.</summary>
public class UIHorseShoeShopScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        foreach (ShopRow row in GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.HorseShoe))
            addItem<UIHorseShoeShopScrollItem>(new UIShopScrollItem.Data { rowId = row.id });
    }
}
