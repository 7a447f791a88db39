/*
 * Buys feed by shop id and count, with store and currency as text; the reply returns the currency
 * and feed items.
 */
namespace Fernhoof;

public class C2S_BuyFeed : C2S
{
    public int feedShopId;
    public int buyCount;
    public string storeName = "";
    public string currency = "";

    public C2S_BuyFeed() => m_pid = (int)eProtocol.BuyFeed;
}

public class S2C_BuyFeed : S2C
{
    public LocalBaseItem currencyItem = null!;
    public LocalBaseItem feedItem = null!;
}
