namespace Fernhoof.Client;

/// <summary>The tabs of the shop's items.</summary>
public enum eItemShopTab
{
    None = 0,
    Feed = 1,
    HorseShoe = 2,
    Growth = 3,
    Ticket = 4,
}
