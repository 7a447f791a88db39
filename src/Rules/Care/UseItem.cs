/*
 * Takes items or currency from the player's stock. A request without a horse goes to spend; one
 * with a horse goes to useOnHorse, which picks renewMateChance or feed by the item's type. Each
 * path returns an error code and fills the shared answer on success, and answer drops that answer
 * when the code is not None.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Care;

public class C2S_UseItem : C2S
{
    public string horseUuid = "";
    public int itemId;
    public int count;

    public C2S_UseItem() => m_pid = (int)eProtocol.UseItem;
}

public class S2C_UseItem : S2C
{
    public string horseUuid = "";
    public LocalBaseItem? useItem;
    public int addCondition;
    public int count;
}

/// <summary>Uses something up, for a horse or for nothing in particular.</summary>
public class ProtocolUseItem : GameProtocol<C2S_UseItem, S2C_UseItem>
{
    protected override S2C_UseItem answer(C2S_UseItem request)
    {
        // A count of zero or less is stopped here, before any path can pass it to the stock.
        if (request.count <= 0)
            return refuse(eProtocolError.InvalidRequest);

        var s2c = new S2C_UseItem { horseUuid = request.horseUuid, count = request.count };
        var error = string.IsNullOrEmpty(request.horseUuid) ? spend(request, s2c)
            : getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is { } horse ? useOnHorse(request, horse, s2c)
            : eProtocolError.FailedFindHorse;
        return error == eProtocolError.None ? s2c : refuse(error);
    }

    private static eProtocolError useOnHorse(C2S_UseItem request, LocalMyHorse horse, S2C_UseItem s2c)
    {
        if (getRow<ItemRow>(eTable.Item, request.itemId) is not { } row)
            return eProtocolError.FailedFindRow;

        // The item's parent type decides, not its id. Other types are refused before anything is
        // used up.
        return (eItem)row.parentsType switch
        {
            eItem.InitMateChanceTicket => renewMateChance(request, horse, s2c),
            eItem.Feed => feed(request, horse, s2c),
            _ => eProtocolError.InvalidItemType,
        };
    }

    private static eProtocolError renewMateChance(C2S_UseItem request, LocalMyHorse horse, S2C_UseItem s2c)
    {
        // A horse whose count is already above zero gets no further renewal, and the ticket is
        // kept.
        if (horse.initMateChanceCount > 0)
            return eProtocolError.CantAdShowAnymore;
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } gradeRow)
            return eProtocolError.FailedFindRow;
        // Comes last of the checks because it takes the tickets; a refusal after it would lose
        // them.
        if (getDB<ItemDB>(eDB.Item).useByItemId(request.itemId, request.count) is not { } used)
            return eProtocolError.NotEnoughItem;

        s2c.useItem = used;
        // The chances are set, not added: with 1 left and a randMateCount of 3 the horse has 3,
        // not 4.
        horse.mateChance = gradeRow.randMateCount;
        horse.initMateChanceCount++;
        return eProtocolError.None;
    }

    /// <summary>The condition itself is added when the horse has eaten.</summary>
    private static eProtocolError feed(C2S_UseItem request, LocalMyHorse horse, S2C_UseItem s2c)
    {
        if (horse.isFullCondition)
            return eProtocolError.MaxHorseSlot;
        if (getRow<ItemConditionRow>(eTable.ItemCondition, request.itemId) is not { } row)
            return eProtocolError.FailedFindRow;
        // The feed is taken once the horse is known to need it and the item to have a condition
        // row.
        if (getDB<ItemDB>(eDB.Item).useByItemId(request.itemId, request.count) is not { } used)
            return eProtocolError.NotEnoughItem;

        s2c.useItem = used;
        // The gain is only reported here; the horse's own condition stays as it is.
        s2c.addCondition = row.value;
        return eProtocolError.None;
    }

    /// <summary>
    /// Takes things that serve no horse.
    /// </summary>
    private static eProtocolError spend(C2S_UseItem request, S2C_UseItem s2c)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        // Gold and gems are asked for by their eCurrency value in place of an item id. They are
        // paid through the price check, so no item row is looked up.
        if (request.itemId is (int)eCurrency.Gold or (int)eCurrency.Gem)
        {
            var currency = (eCurrency)request.itemId;
            var shortage = itemDB.checkPrice(currency, request.count);
            // On a shortage nothing is paid, and the error goes back to the caller.
            if (shortage == eProtocolError.None)
                s2c.useItem = itemDB.pay(currency, request.count);

            return shortage;
        }

        if (getRow<ItemRow>(eTable.Item, request.itemId) is not { } row)
            return eProtocolError.NotEnoughGem;

        // The stock is told the item's types as well as its id, which is why the row is needed
        // first.
        s2c.useItem = itemDB.use(row.parentsType, row.childType, row.id, request.count);
        return eProtocolError.None;
    }
}
