namespace Fernhoof.Shop;

public static class BundleRules
{
    /// <summary>The item that a reward track pays out of a bundle: its first one. None when a row is missing.</summary>
    public static (ItemRow row, int count)? findFirst(int bundleId)
    {
        (ItemRow, int)? first = null;
        if (bundleId > 0)
            GameTableHelper.instance.findBundleFirstItem(bundleId, (row, count) => first = row is null ? null : (row, count));

        return first;
    }
}
