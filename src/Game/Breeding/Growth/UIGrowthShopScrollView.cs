/*
 * Lists the active growth items of the shop that act on one side of a foal's growth. initialize
 * finds the foal, gathers the matching shop and item rows, then makes that many list rows and
 * fills them; refreshInteractableUseButtons later hands changed odds to the rows already there.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>What helps a foal with one side of its growth.</summary>
public class UIGrowthShopScrollView : UIScrollView
{
    public string horseUuid { get; private set; } = "";

    public override void initialize(UIScrollView.BaseData? baseData)
    {
        base.initialize(baseData);
        // Without the right data or a foal of that uuid nothing below runs, and horseUuid keeps
        // its former value.
        if (baseData is not Data data || ItemHelper.instance.findSelectHorseByUuid(data.horseUuid) is not { } horse)
            return;

        horseUuid = data.horseUuid;
        List<(ShopRow shop, ItemRow item)> rows = [];
        foreach (ShopRow shop in GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.Growth))
        {
            // An offer counts only if it is active, its item has a row, and that item's childType
            // equals the chosen eGrowth.
            if (shop.active && GameTableHelper.instance.getRow<ItemRow>(eTable.Item, shop.itemId) is { } item && item.childType == (int)data.growthType)
                rows.Add((shop, item));
        }

        // The rows are gathered first because their count must be known here; getItem(i) below
        // relies on it.
        setCapacity<UIGrowthShopScrollItem>(rows.Count, 0);
        for (int i = 0; i < rows.Count; i++)
        {
            getItem(i)!.initialize(this, new UIGrowthShopScrollItem.Data
            {
                matingHighestHorseGrade = horse.matingHighestHorseGrade,
                shopRow = rows[i].shop,
                itemRow = rows[i].item,
                growthProbabilityItem = horse.growthProbability.findItem(data.growthType),
                growItemUseCount = horse.growItemUsageStatus.getUseCount(rows[i].item.id),
            }, i);
        }
    }

    /// <summary>One item may have taken the odds to where none helps any more.</summary>
    public void refreshInteractableUseButtons(LocalGrowthProbabilityItem odds)
    {
        for (int i = 0; i < itemCount; i++)
            getItem<UIGrowthShopScrollItem>(i)!.setOdds(odds);
    }

    public class Data : UIScrollView.BaseData
    {
        public string horseUuid = "";
        public eGrowth growthType;
    }
}
