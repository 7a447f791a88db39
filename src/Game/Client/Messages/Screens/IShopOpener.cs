namespace Fernhoof.Client;

/// <summary>Whoever can open the shop.</summary>
public interface IShopOpener
{
    void openShop(eShopCategory category, eItemShopTab itemShopTab);
}
