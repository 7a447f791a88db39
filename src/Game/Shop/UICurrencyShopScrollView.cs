/*
 * Adds one currency card for each row that the shop table lists under Currency, in the table's
 * order, after the base view is initialized.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Gold and gems for sale.</summary>
public class UICurrencyShopScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        foreach (ShopRow row in GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.Currency))
            addItem<UICurrencyShopScrollItem>(new UIShopScrollItem.Data { rowId = row.id });
    }
}
