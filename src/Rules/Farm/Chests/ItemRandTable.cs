namespace Fernhoof.Farm;

/// <summary>An item in the pool of a group and grade.</summary>
public class ItemRandRow : TableRow
{
    public int group { get; private set; }
    public int itemGrade { get; private set; }
    public int itemId { get; private set; }

    /// <summary>Weight within the pool.</summary>
    public float itemRand { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        group = toInt(cells, ref column);
        itemGrade = toInt(cells, ref column);
        itemId = toInt(cells, ref column);
        itemRand = toFloat(cells, ref column);
    }
}

public class ItemRandTable : Table<ItemRandRow>
{
    public List<ItemRandRow> findItemRandRows(int group, int grade) =>
        [.. rows.Where(row => row.group == group && row.itemGrade == grade)];

    public ItemRandRow? findItemRandRow(int id) => rows.FirstOrDefault(row => row.id == id);

    /// <summary>Draws an item id from a pool; 0 when the pool is empty.</summary>
    public int pickItemId(int group, int grade)
    {
        ItemRandRow? drawn = findItemRandRows(group, grade).draw(row => row.itemRand);
        if (drawn == null && Logx.isActive)
            Logx.error("Failed find ItemRandTable findItemRandRows, group {0}, grade {1}", group, grade);

        return drawn?.itemId ?? 0;
    }
}
