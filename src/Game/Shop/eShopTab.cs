namespace Fernhoof.Shop;

/// <summary>The upper tabs of the shop.</summary>
public enum eShopTab
{
    Currency = 1,
    Box = 2,
    Horse = 3,
    Item = 4,
}
