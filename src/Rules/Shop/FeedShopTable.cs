namespace Fernhoof.Shop;

public class FeedShopRow : TableRow
{
    public eCurrency currencyType { get; private set; }

    /// <summary>Price of one.</summary>
    public int currencyValue { get; private set; }

    public int feedId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        currencyType = toEnum<eCurrency>(cells, ref column);
        currencyValue = toInt(cells, ref column);
        feedId = toInt(cells, ref column);
    }
}

public class FeedShopTable : Table<FeedShopRow>;
