using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Player;

/// <summary>What a new level pays: currencies only.</summary>
public static class LevelReward
{
    /// <summary>Answers what the player has now of each; none of what was not paid. The same level pays nothing.</summary>
    public static (LocalBaseItem? gold, LocalBaseItem? gem) pay(ItemDB itemDB, LevelExp before, LevelExp now)
    {
        (LocalBaseItem? gold, LocalBaseItem? gem) paid = default;
        if (now.level == before.level || UserLevelRules.findRow(now.level) is not { rewardId: > 0 and var bundleId })
            return paid;

        foreach (var entry in GameTableHelper.instance.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(bundleId))
        {
            if (entry.itemId == (int)eCurrency.Gold)
                paid.gold = itemDB.addCurrency(eCurrency.Gold, entry.itemCount);
            else if (entry.itemId == (int)eCurrency.Gem)
                paid.gem = itemDB.addCurrency(eCurrency.Gem, entry.itemCount);
        }

        return paid;
    }
}
