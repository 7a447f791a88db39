/*
 * Reads free offers, whose rows are those of ShopRow with one more cell for the ad position.
 */
using Fernhoof.Items;

namespace Fernhoof.Shop;

public class FreeShopRow : ShopRow
{
    public int adPositionId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        adPositionId = toInt(cells, ref column);
    }
}

public class FreeShopTable : Table<FreeShopRow>;
