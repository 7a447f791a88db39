/*
 * Reads in-app offers: the base class takes the ShopRow cells first, then one more cell names the
 * product.
 */
using Fernhoof.Items;

namespace Fernhoof.Shop;

public class InAppShopRow : ShopRow
{
    /// <summary>Row of the store product table.</summary>
    public int productId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        productId = toInt(cells, ref column);
    }
}

public class InAppShopTable : Table<InAppShopRow>;
