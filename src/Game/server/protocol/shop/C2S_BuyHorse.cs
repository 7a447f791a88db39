/*
 * Buys a horse by row, horse and bundle; the reply's cost and horse may be null, while its added
 * items start as an empty list.
 */
namespace Fernhoof;

public class C2S_BuyHorse : C2S
{
    public int rowId;
    public string horseUuid = "";
    public string bundleUuid = "";

    public C2S_BuyHorse() => m_pid = (int)eProtocol.BuyHorse;
}

public class S2C_BuyHorse : S2C
{
    public LocalBaseItem? costItem;
    public LocalMyHorse? buyHorse;
    public List<LocalBaseItem> addItems = [];
    public string bundleUuid = "";
}
