namespace Fernhoof.Items;

/// <summary>This edition has no such rows: what feed does stands in Item_ConditionTable, what it costs in ShopTable.</summary>
public class FeedRow : ItemRow
{
    /// <summary>Condition points that a horse gains.</summary>
    public int conditionExp { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        conditionExp = toInt(cells, ref column);
    }
}

public class FeedTable : Table<FeedRow>;
