/*
 * Gives a free shop item, provided that the offer's maker item exists and is not cooling down, and
 * restarts the maker's timer with the offer's coolTime. The checks all come before the item is
 * added, so a refusal changes nothing.
 */
using Fernhoof.Items;

namespace Fernhoof.Shop;

public class C2S_BuyFreeItem : C2S
{
    public int rowId;

    public C2S_BuyFreeItem() => m_pid = (int)eProtocol.BuyFreeItem;
}

public class S2C_BuyFreeItem : S2C
{
    public LocalBaseItem item = null!;
    public CoolTimeListener.RegistCallback cb = new();
    public int buyCount;
}

/// <summary>Gives a free offer, and lets its generator start anew.</summary>
public class ProtocolBuyFreeItem : GameProtocol<C2S_BuyFreeItem, S2C_BuyFreeItem>
{
    protected override S2C_BuyFreeItem answer(C2S_BuyFreeItem request)
    {
        if (ShopOffers.find(request.rowId) is not { } offer)
            return refuse(eProtocolError.FailedFindRow);

        var itemDB = getDB<ItemDB>(eDB.Item);
        if (itemDB.findById(offer.shop.makerId) is not { } maker)
            return refuse(eProtocolError.FailedFindHorse);
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        // The timer belongs to the maker's uuid, not to the offer, so offers with the same makerId
        // share one wait.
        if (coolTimeDB.isCoolTime(maker.uuid, (int)eItemEvent.Shop))
            return refuse(eProtocolError.IsCoolTime);

        int count = offer.shop.itemCount;
        return new S2C_BuyFreeItem
        {
            item = itemDB.add(offer.item.parentsType, offer.item.childType, offer.item.id, count, 0),
            cb = TimerRules.restart(coolTimeDB, maker, eItemEvent.Shop, offer.shop.coolTime),
            buyCount = count,
        };
    }
}
