/*
 * Request to sell one horse by uuid; the reply adds a horse event and a currency item that the
 * handler must set.
 */
namespace Fernhoof;

public class C2S_SellHorse : C2S
{
    public string horseUuid = "";

    public C2S_SellHorse() => m_pid = (int)eProtocol.SellHorse;
}

public class S2C_SellHorse : S2C
{
    public string horseUuid = "";
    public eItemEvent horseEvent;
    public LocalBaseItem currencyItem = null!;
}
