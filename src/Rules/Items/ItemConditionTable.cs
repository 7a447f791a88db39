namespace Fernhoof.Items;

/// <summary>What a horse gains from a feed. The row id is the item id.</summary>
public class ItemConditionRow : TableRow
{
    public int childType { get; private set; }
    public int effectType { get; private set; }

    /// <summary>Condition points.</summary>
    public int value { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        childType = toInt(cells, ref column);
        effectType = toInt(cells, ref column);
        value = toInt(cells, ref column);
    }
}

public class ItemConditionTable : Table<ItemConditionRow>;
