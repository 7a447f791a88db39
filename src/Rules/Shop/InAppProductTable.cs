namespace Fernhoof.Shop;

public class InAppProductRow : TableRow
{
    /// <summary>The id that the store knows.</summary>
    public string productId { get; private set; } = "";

    /// <summary>In cents, for an edition whose store has no prices of its own.</summary>
    public int price { get; private set; }

    public bool isConsume { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        productId = toString(cells, ref column, false);
        price = (int)MathF.Round(toFloat(cells, ref column) * 100f);
        isConsume = toBool(cells, ref column);
    }
}

public class InAppProductTable : Table<InAppProductRow>;
