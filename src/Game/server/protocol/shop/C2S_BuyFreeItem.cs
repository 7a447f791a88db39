/*
 * Claims a free item by row id; the reply returns the item and a buy count.
 */
namespace Fernhoof;

public class C2S_BuyFreeItem : C2S
{
    public int rowId;

    public C2S_BuyFreeItem() => m_pid = (int)eProtocol.BuyFreeItem;
}

public class S2C_BuyFreeItem : S2C
{
    public LocalBaseItem item = null!;
    public CoolTimeListener.RegistCallback cb = new();
    public int buyCount;
}
