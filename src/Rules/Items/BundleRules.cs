namespace Fernhoof.Items;

public static class BundleRules
{
    extension(GameTableHelper tables)
    {
        /// <summary>Calls back with the first item of a bundle and its count, or not at all.</summary>
        public void findBundleFirstItem(int bundleId, Action<ItemRow?, int> callback)
        {
            if (Logx.isActive)
                Logx.assert(bundleId > 0, "Failed findBundleFirstItem, invalid bundleId {0}", bundleId);

            if (tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(bundleId) is [var first, ..])
                callback(tables.getRow<ItemRow>(eTable.Item, first.itemId), first.itemCount);
        }
    }

    /// <summary>The item that a reward track pays out of a bundle: its first one. None when a row is missing.</summary>
    public static (ItemRow row, int count)? findFirst(int bundleId)
    {
        (ItemRow, int)? first = null;
        if (bundleId > 0)
            GameTableHelper.instance.findBundleFirstItem(bundleId, (row, count) => first = row is null ? null : (row, count));

        return first;
    }
}
