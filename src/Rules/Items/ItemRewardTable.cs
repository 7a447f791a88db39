namespace Fernhoof.Items;

/// <summary>A possible gift of a horse event or a call.</summary>
public class ItemRewardRow : TableRow
{
    public eItem itemType { get; private set; }
    public int itemId { get; private set; }
    public int itemCount { get; private set; }

    /// <summary>Weight; in percent in the file.</summary>
    public float probability { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        itemType = toEnum<eItem>(cells, ref column);
        itemId = toInt(cells, ref column);
        itemCount = toInt(cells, ref column);
        probability = toInt(cells, ref column) / 100f;
    }
}

public class ItemRewardTable : Table<ItemRewardRow>
{
    public ItemRewardRow? getReward() => rows.draw(row => row.probability);
}
