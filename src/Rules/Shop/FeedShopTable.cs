namespace Fernhoof.Shop;

/// <summary>This edition has no such rows: feed is sold by those of ShopTable.</summary>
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
