/*
 * Buys one shop row; in the reply the cost item may be null, the added item is expected.
 */
namespace Fernhoof;

public class C2S_BuyShopItem : C2S
{
    public int shopRowId;

    public C2S_BuyShopItem() => m_pid = (int)eProtocol.BuyShopItem;
}

public class S2C_BuyShopItem : S2C
{
    public LocalBaseItem addItem = null!;
    public LocalBaseItem? costItem;
    public int buyCount;
}
