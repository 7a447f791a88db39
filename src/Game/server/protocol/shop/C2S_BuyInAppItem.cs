/*
 * Buys an in-app item by row id; the reply returns the item and a buy count.
 */
namespace Fernhoof;

public class C2S_BuyInAppItem : C2S
{
    public int rowId;

    public C2S_BuyInAppItem() => m_pid = (int)eProtocol.BuyInAppItem;
}

public class S2C_BuyInAppItem : S2C
{
    public LocalBaseItem item = null!;
    public int buyCount;
}
