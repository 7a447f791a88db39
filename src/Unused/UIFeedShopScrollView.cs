/*
 * Adds one item for each row that the shop table gives for the Feed category, in that order, and
 * passes on just the row id.
 */
using Fernhoof.Items;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>All feed there is to buy.</summary>
public class UIFeedShopScrollView : UIScrollView
{
    public override void initialize(UIScrollView.BaseData? baseData)
    {
        base.initialize(baseData);
        foreach (ShopRow row in GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.Feed))
            addItem<UIFeedShopScrollItem>(new UIShopScrollItem.Data { rowId = row.id });
    }
}
