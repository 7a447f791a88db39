/*
 * Adds one chest card for each row that the shop table lists under Box, in that order, once the
 * base view is initialized.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Chests for sale.</summary>
public class UIBoxShopScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        foreach (ShopRow row in GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.Box))
            addItem<UIBoxShopScrollItem>(new UIBoxShopScrollItem.Data { shopRowId = row.id });
    }
}
