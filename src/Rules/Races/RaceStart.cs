/*
 * Checks that a race may begin, then charges for it and marks the horse as racing. The answer
 * method runs its checks in turn: the shoes through isEnoughHorseShoe, the fee, the league ticket
 * and the horse. Nothing is changed until the last refusal is passed, so a refused request costs
 * the player nothing. After that the horse is marked, the gold is paid, and a league race uses up
 * a ticket, which may set a timer through startTicketMaker.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;

namespace Fernhoof.Races;

public class C2S_RaceStart : C2S
{
    public int raceId;
    public string myHorseUuid = "";
    public eRaceMode eMode;

    public C2S_RaceStart() => m_pid = (int)eProtocol.RaceStart;
}

public class S2C_RaceStart : S2C
{
    public string myHorseUuid = "";
    public LocalBaseItem? gold;
    public eRaceMode eMode;
    public int exhaustHorseShoeId;
}

/// <summary>Takes the fee and sends the horse to the start.</summary>
public class ProtocolRaceStart : GameProtocol<C2S_RaceStart, S2C_RaceStart>
{
    protected override S2C_RaceStart answer(C2S_RaceStart request)
    {
        var s2c = new S2C_RaceStart { myHorseUuid = request.myHorseUuid, eMode = request.eMode };
        // These modes return before any lookup, so raceId goes unchecked and gold stays null in
        // the answer.
        if (request.eMode is eRaceMode.Spin or eRaceMode.LeagueCheer)
            return s2c;

        var itemDB = getDB<ItemDB>(eDB.Item);
        // The id goes straight into the answer. False with an id of 0 means that no default shoe
        // was found, and only that case is refused.
        if (!isEnoughHorseShoe(itemDB, out s2c.exhaustHorseShoeId))
        {
            // Worn-out shoes are no error: the window offers new ones.
            return s2c.exhaustHorseShoeId > 0 ? s2c : refuse(eProtocolError.FailedFindRow);
        }

        if (getRow<RaceRow>(eTable.Race, request.raceId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        // This only asks about the price; payment waits until the ticket and the horse have passed
        // too.
        var shortage = itemDB.checkPrice(eCurrency.Gold, row.fee);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        LocalBaseItem? ticket = null;
        if (request.eMode == eRaceMode.League)
        {
            if (getRow<ItemRow>(eTable.Item, row.ticketId) is not { } ticketRow
                || getRow<ShopRow>(eTable.Shop, row.ticketId) is null)
            {
                return refuse(eProtocolError.FailedFindRow);
            }

            // Tickets are looked up by type and child type, so the item row has to be read first.
            ticket = itemDB.find((int)eItem.LeagueTicket, ticketRow.childType);
            if (ticket is null || !ticket.enough(1))
                return refuse(eProtocolError.FailedFindItem);
        }

        var horseDB = getDB<HorseDB>(eDB.Horse);
        if (horseDB.findHorse(request.myHorseUuid) is not { } runner)
            return refuse(eProtocolError.FailedFindHorse);

        // The shop lies over the last question before a race: from there the runner may have been lent out.
        if (!runner.isFree)
            return refuse(eProtocolError.IsCoolTime);

        horseDB.setCurrentHorse(runner.uuid);
        runner.itemEvent = eItemEvent.Race;
        s2c.gold = itemDB.pay(eCurrency.Gold, row.fee);
        if (ticket is not null)
        {
            ticket.use(1);
            // Must follow the use of the ticket, because the count is compared with the maximum:
            // with a maximum of 5, a full stock of 5 would start no timer, while the remaining 4
            // do.
            startTicketMaker(itemDB, ticket, row.ticketId);
        }

        return s2c;
    }

    /// <summary>Whether the shoes last another race. The default ones always do.</summary>
    public static bool isEnoughHorseShoe(ItemDB itemDB, out int exhaustHorseShoeId)
    {
        exhaustHorseShoeId = 0;
        if (HorseShoeRules.findDefault() is not { } defaultShoe)
            return false;

        var farmDB = getDB<FarmDB>(eDB.Farm);
        var shoe = farmDB.farms.findCurItem((int)eItem.Equip, (int)eEquip.Shoes, farmDB.getFarmUuid());

        // Bare hooves run like default shoes.
        if (shoe is null || shoe.id == defaultShoe.id || itemDB.find(shoe.uuid)?.count > 0)
            return true;

        exhaustHorseShoeId = shoe.id;
        return false;
    }

    private static void startTicketMaker(ItemDB itemDB, LocalBaseItem ticket, int ticketId)
    {
        var row = getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByTicket(ticketId);
        if (row is null || ticket.count >= row.default_CountMax)
            return;

        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        // An existing timer is left alone, so using a second ticket doesn't set the wait back to
        // its full length.
        if (itemDB.findById(row.makerItem_Id) is { itemEvent: eItemEvent.OpenDone } maker
            && !coolTimeDB.existCoolTime(maker.uuid, (int)eItemEvent.Opening))
        {
            coolTimeDB.addCoolTimeFromNow(maker.uuid, (int)eItemEvent.Opening, row.default_ChargeTime * 60);
        }
    }
}
