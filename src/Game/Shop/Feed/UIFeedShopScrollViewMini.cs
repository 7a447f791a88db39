/*
 * Lists the feeds of the shop table beside a horse, giving each card the horse's uuid and the
 * callback to report to. After a purchase or a feeding, refreshItem updates the cards of that one
 * item.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The same beside a horse, which can be fed at once.</summary>
public class UIFeedShopScrollViewMini : UIScrollView
{
    public override void initialize(UIScrollView.BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data data)
            return;

        // One card is made for each shop row, not for each item, so several cards can share an
        // itemId.
        foreach (ShopRow row in GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.Feed))
            addItem<UIFeedShopScrollItem>(new UIShopScrollItem.Data { rowId = row.id, horseUuid = data.horseUuid, cbReturnHorseEvent = data.cbReturnHorseEvent });
    }

    /// <summary>The same feed may be sold in several amounts.</summary>
    public void refreshItem(int itemId)
    {
        // Goes on past the first match for that reason.
        for (int i = 0; i < itemCount; i++)
        {
            if (getItem<UIFeedShopScrollItem>(i) is { } feed && feed.itemId == itemId)
                feed.refresh();
        }
    }

    public class Data : UIScrollView.BaseData
    {
        public string horseUuid = "";
        public Action<eItemEvent, object?>? cbReturnHorseEvent;
    }
}
