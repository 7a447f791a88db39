/*
 * Adds the item behind an in-app offer, in the amount that its shop row sets, and reports both
 * back. ShopOffers.find turns the row id into the shop row and item row; an id that it cannot
 * resolve is refused before anything is added.
 */
using Fernhoof.Items;

namespace Fernhoof.Shop;

public class C2S_BuyInAppItem : C2S
{
    public int rowId;

    public C2S_BuyInAppItem() => m_pid = (int)eProtocol.BuyInAppItem;
}

public class S2C_BuyInAppItem : S2C
{
    public LocalBaseItem item = null!;
    public int buyCount;
}

/// <summary>Hands out what the store has sold; the store has taken the money.</summary>
public class ProtocolBuyInAppItem : GameProtocol<C2S_BuyInAppItem, S2C_BuyInAppItem>
{
    protected override S2C_BuyInAppItem answer(C2S_BuyInAppItem request)
    {
        if (ShopOffers.find(request.rowId) is not { } offer)
            return refuse(eProtocolError.FailedFindRow);

        int count = offer.shop.itemCount;
        return new S2C_BuyInAppItem
        {
            item = getDB<ItemDB>(eDB.Item).add(offer.item.parentsType, offer.item.childType, offer.item.id, count, 0),
            buyCount = count,
        };
    }
}
