/*
 * Request to buy a farm by id; the handler must set the reply's item.
 */
namespace Fernhoof;

public class C2S_BuyFarm : C2S
{
    public int farmId;

    public C2S_BuyFarm() => m_pid = (int)eProtocol.BuyFarm;
}

public class S2C_BuyFarm : S2C
{
    public LocalBaseItem item = null!;
}
