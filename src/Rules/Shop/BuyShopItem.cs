/*
 * Sells a shop offer: finds its rows, checks that the player can pay, then charges the price and
 * grants the item. An offer whose price type maps to no currency skips both check and payment, and
 * its costItem is null.
 */
using Fernhoof.Items;

namespace Fernhoof.Shop;

public class C2S_BuyShopItem : C2S
{
    public int shopRowId;

    public C2S_BuyShopItem() => m_pid = (int)eProtocol.BuyShopItem;
}

public class S2C_BuyShopItem : S2C
{
    public LocalBaseItem addItem = null!;
    public LocalBaseItem? costItem;
    public int buyCount;
}

public class ProtocolBuyShopItem : GameProtocol<C2S_BuyShopItem, S2C_BuyShopItem>
{
    protected override S2C_BuyShopItem answer(C2S_BuyShopItem request)
    {
        if (ShopOffers.find(request.shopRowId) is not { } offer)
            return refuse(eProtocolError.FailedFindRow);

        var itemDB = getDB<ItemDB>(eDB.Item);
        var currency = ShopOffers.findCurrency(offer.shop.priceType);
        var shortage = currency == eCurrency.None ? eProtocolError.None : itemDB.checkPrice(currency, offer.shop.priceValue);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        // The price covers the whole lot: a row with price 20 and itemCount 5 charges 20 once and
        // grants 5.
        int count = offer.shop.itemCount;
        return new S2C_BuyShopItem
        {
            costItem = currency == eCurrency.None ? null : itemDB.pay(currency, offer.shop.priceValue),
            addItem = itemDB.grant(offer.item, count),
            buyCount = count,
        };
    }
}
