namespace Fernhoof.Items;

/// <summary>What a foal gains from a growth item. The row id is the item id.</summary>
public class ItemGrowthRow : TableRow
{
    public eGrowth childType { get; private set; }

    /// <summary>An eBuff value.</summary>
    public int effectTypeId { get; private set; }

    /// <summary>Percent points.</summary>
    public float value { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        childType = toEnum<eGrowth>(cells, ref column);
        effectTypeId = toInt(cells, ref column);
        value = toFloat(cells, ref column);
    }
}

public class ItemGrowthTable : Table<ItemGrowthRow>;
