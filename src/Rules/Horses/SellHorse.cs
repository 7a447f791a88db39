using Fernhoof.Items;

namespace Fernhoof.Horses;

public class C2S_SellHorse : C2S
{
    public string horseUuid = "";

    public C2S_SellHorse() => m_pid = (int)eProtocol.SellHorse;
}

public class S2C_SellHorse : S2C
{
    public string horseUuid = "";
    public eItemEvent horseEvent;
    public LocalBaseItem currencyItem = null!;
}

public class ProtocolSellHorse : GameProtocol<C2S_SellHorse, S2C_SellHorse>
{
    protected override S2C_SellHorse answer(C2S_SellHorse request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (horseDB.findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.NotEnoughItem);
        if (HorsePrices.findSellPrice(horse) is not { } price)
            return refuse(eProtocolError.FailedFindRow);

        // Neither a foal nor its mare could ever grow out of it without the other.
        if (horse.haveFoal || !string.IsNullOrEmpty(horse.parentId))
            return refuse(eProtocolError.InvalidRequest);

        // The question before the sale may have been left open until the horse had something to do.
        if (!horse.isIdle)
            return refuse(eProtocolError.IsCoolTime);

        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), horse.uuid, eItemEvent.Condition);
        horseDB.deleteHorse(horse.uuid);
        itemDB.delete(horse.uuid);
        return new S2C_SellHorse
        {
            horseUuid = horse.uuid,
            horseEvent = horse.itemEvent,
            currencyItem = itemDB.addCurrency(eCurrency.Gold, price),
        };
    }
}
