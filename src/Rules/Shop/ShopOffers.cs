using Fernhoof.Items;

namespace Fernhoof.Shop;

/// <summary>What a row of the shop sells.</summary>
public static class ShopOffers
{
    /// <summary>None when the row or its item is missing.</summary>
    public static (ShopRow shop, ItemRow item)? find(int shopRowId)
    {
        var shop = GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, shopRowId);
        var item = shop is null ? null : GameTableHelper.instance.getRow<ItemRow>(eTable.Item, shop.itemId);
        return item is null ? null : (shop!, item);
    }

    /// <summary>None, and no price, for what costs neither gold nor gems.</summary>
    public static eCurrency findCurrency(int priceType) =>
        (eCurrency)priceType is eCurrency.Gold or eCurrency.Gem ? (eCurrency)priceType : eCurrency.None;
}
