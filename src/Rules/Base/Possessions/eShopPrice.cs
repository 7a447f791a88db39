namespace Fernhoof.Base;

public enum eShopPrice
{
    Gold = 1,
    /// <summary>Gems.</summary>
    Cash = 2,
    Free = 3,
    /// <summary>A product of the store; the price is its row id.</summary>
    Inapp = 4,
}
