namespace Fernhoof;

public class InAppProductRow : TableRow
{
    /// <summary>The id that the store knows.</summary>
    public string productId { get; private set; } = "";

    public bool isConsume { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        productId = toString(cells, ref column, false);
        toString(cells, ref column, false); // a note
        isConsume = toBool(cells, ref column);
    }
}

public class InAppProductTable : Table<InAppProductRow>;
