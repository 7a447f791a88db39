namespace Fernhoof.Client;

/// <summary>Tells whether the player can pay a price now.</summary>
public static class UIPriceCheck
{
    /// <summary>Null when the server can't tell.</summary>
    public static bool? hasEnough(eCurrency currency, int price)
    {
        if (GameServer.getInstance().request<S2C_GetCurrency>(new C2S_GetCurrency()) is not { isSuccess: true } s2c)
            return null;

        return currency switch
        {
            eCurrency.Gem => s2c.cash >= price,
            eCurrency.Gold => s2c.gold >= price,
            _ => false,
        };
    }
}
