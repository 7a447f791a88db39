/*
 * Declares the request for buying a farm and its answer. The handler refuses with InvalidRequest
 * whatever farmId holds, so it builds no answer with an item.
 */
namespace Fernhoof.Unused;

public class C2S_BuyFarm : C2S
{
    public int farmId;

    public C2S_BuyFarm() => m_pid = (int)eProtocol.BuyFarm;
}

public class S2C_BuyFarm : S2C
{
    public LocalBaseItem item = null!;
}

/// <summary>Further farms are not for sale.</summary>
public class ProtocolBuyFarm : GameProtocol<C2S_BuyFarm, S2C_BuyFarm>
{
    protected override S2C_BuyFarm answer(C2S_BuyFarm request) => refuse(eProtocolError.InvalidRequest);
}
