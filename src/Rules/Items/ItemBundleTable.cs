/*
 * Groups rows into bundles: those that share a bundleId make up one bundle, each with an item and
 * its count.
 */
namespace Fernhoof.Items;

/// <summary>One entry of a bundle of items.</summary>
public class ItemBundleRow : TableRow
{
    public int bundleId { get; private set; }
    public int itemId { get; private set; }
    public int itemCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        bundleId = toInt(cells, ref column);
        itemId = toInt(cells, ref column);
        itemCount = toInt(cells, ref column);
    }
}

public class ItemBundleTable : Table<ItemBundleRow>
{
    public List<ItemBundleRow> findBundle(int id)
    {
        List<ItemBundleRow> bundle = [.. rows.Where(row => row.bundleId == id)];
        // An unknown id is checked for only while logging is active; the result is then an empty
        // list, not null.
        if (Logx.isActive)
            Logx.assert(bundle.Count > 0, "Failed findBundle, id {0}", id);

        return bundle;
    }
}
