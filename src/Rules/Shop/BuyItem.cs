/*
 * Handles a request by the type of the requested item, whose id must have a row in both the shop
 * and the item table. Currency is credited in the amount requested, while a league ticket is sold
 * at the price and in the amount of its shop row.
 */
using Fernhoof.Items;
using Fernhoof.Leagues;

namespace Fernhoof.Shop;

public class C2S_BuyItem : C2S
{
    public int itemId;
    /// <summary>
    /// Read for currency only; tickets go by the shop row's itemCount.
    /// </summary>
    public int count;

    public C2S_BuyItem() => m_pid = (int)eProtocol.BuyItem;
}

public class S2C_BuyItem : S2C
{
    public LocalBaseItem? item;
    public LocalBaseItem? currencyItem;
}

/// <summary>Sells a league ticket, or gives currency back.</summary>
public class ProtocolBuyItem : GameProtocol<C2S_BuyItem, S2C_BuyItem>
{
    protected override S2C_BuyItem answer(C2S_BuyItem request)
    {
        if (getRow<ShopRow>(eTable.Shop, request.itemId) is not { } shop || getRow<ItemRow>(eTable.Item, request.itemId) is not { } item)
            return refuse(eProtocolError.FailedFindRow);

        // Other item types get an empty answer, not a refusal.
        return (eItem)item.parentsType switch
        {
            eItem.Currency => giveBack(request, item),
            eItem.LeagueTicket => sellTicket(shop, item),
            _ => new S2C_BuyItem(),
        };
    }

    /// <summary>
    /// A negative count would lower the balance, so it is refused; 0 passes.
    /// </summary>
    private static S2C_BuyItem giveBack(C2S_BuyItem request, ItemRow item) => request.count < 0
        ? refuse(eProtocolError.InvalidRequest)
        : new S2C_BuyItem { currencyItem = getDB<ItemDB>(eDB.Item).addCurrency((eCurrency)item.childType, request.count) };

    private static S2C_BuyItem sellTicket(ShopRow shop, ItemRow item)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByTicket(item.id) is not { } ticket)
            return refuse(eProtocolError.FailedFindRow);
        // A ticket is sold only while the player has the item that makes it.
        if (itemDB.findById(ticket.makerItem_Id) is null)
            return refuse(eProtocolError.FailedFindItem);

        var currency = ShopOffers.findCurrency(shop.priceType);
        // Without a currency there is no price: the check and the payment are both skipped, and
        // currencyItem stays null.
        var shortage = currency == eCurrency.None ? eProtocolError.None : itemDB.checkPrice(currency, shop.priceValue);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        return new S2C_BuyItem
        {
            currencyItem = currency == eCurrency.None ? null : itemDB.pay(currency, shop.priceValue),
            item = itemDB.add(item.parentsType, item.childType, item.id, shop.itemCount, 0),
        };
    }
}
