/*
 * Describes the offers that ProtocolBuySeasonPassPoint sells, one row each.
 */
namespace Fernhoof.Season;

/// <summary>Pass experience to buy.</summary>
public class PassExpShopRow : TableRow
{
    public int passExp { get; private set; }
    /// <summary>
    /// Free makes the buyer wait by coolTime; other types are paid with priceValue.
    /// </summary>
    public eShopPrice priceType { get; private set; }
    public int priceValue { get; private set; }

    /// <summary>Seconds between two free ones.</summary>
    public int coolTime { get; private set; }

    public int iconSpriteId { get; private set; }
    public int nameId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Columns are read by position, so a new one must be read at its place in the table.
        passExp = toInt(cells, ref column);
        priceType = toEnum<eShopPrice>(cells, ref column);
        priceValue = toInt(cells, ref column);
        coolTime = toInt(cells, ref column);
        iconSpriteId = toInt(cells, ref column);
        nameId = toInt(cells, ref column);
    }
}

public class PassExpShopTable : Table<PassExpShopRow>;
