/*
 * Buys a number of one item; both items in the reply may be null.
 */
namespace Fernhoof;

public class C2S_BuyItem : C2S
{
    public int itemId;
    public int count;

    public C2S_BuyItem() => m_pid = (int)eProtocol.BuyItem;
}

public class S2C_BuyItem : S2C
{
    public LocalBaseItem? item;
    public LocalBaseItem? currencyItem;
}
