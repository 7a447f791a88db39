namespace Fernhoof;

/// <summary>Further farms are not for sale.</summary>
public class ProtocolBuyFarm : GameProtocol<C2S_BuyFarm, S2C_BuyFarm>
{
    protected override S2C_BuyFarm answer(C2S_BuyFarm request) => refuse(eProtocolError.InvalidRequest);
}
