namespace Fernhoof.Items;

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
