/*
 * Sells more slots for a building on the farm. The handler finds the building by uuid, applies the
 * slot limit, looks up the table row of the next slot, has findPrice turn that row into a currency
 * and price, and checks that the player can pay. The building and the player's currency change
 * only after the last refusal, so a refused request leaves both as they were.
 */
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Farm;

public class C2S_AddBuildingSlot : C2S
{
    public string buildingUuid = "";
    public int value;
    public int type;

    public C2S_AddBuildingSlot() => m_pid = (int)eProtocol.AddBuildingSlot;
}

public class S2C_AddBuildingSlot : S2C
{
    public string buildingUuid = "";
    public LocalBaseItem? goldItem;
    public LocalBaseItem? gemItem;
    public int value;
}

/// <summary>Adds room to a building.</summary>
public class ProtocolAddBuildingSlot : GameProtocol<C2S_AddBuildingSlot, S2C_AddBuildingSlot>
{
    protected override S2C_AddBuildingSlot answer(C2S_AddBuildingSlot request)
    {
        var building = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithId(request.buildingUuid);
        if (building is null)
            return refuse(eProtocolError.NotEnoughItem);
        if (request.value <= 0)
            return refuse(eProtocolError.InvalidRequest);

        var slotTable = getTable<RoomSlotTable>(eTable.RoomSlotTable);
        // These three kinds stop at the table's maximum slot count; other kinds are bounded only
        // by whether a row for the next slot exists. A building with 3 slots looks up the row of
        // slot 4.
        bool isLimited = (eFarmHouse)building.childType is eFarmHouse.HorseHouse or eFarmHouse.Trainning or eFarmHouse.FoalHouse;
        if (isLimited && building.slot >= slotTable.findMaxSlotCount(building.childType))
            return refuse(eProtocolError.MaxHorseSlot);
        if (slotTable.findRow(building.childType, building.slot + 1) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var (currency, price) = findPrice(row, (eCurrency)request.type);
        var itemDB = getDB<ItemDB>(eDB.Item);
        var shortage = itemDB.checkPrice(currency, price);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        building.addSlot(request.value);
        return new S2C_AddBuildingSlot
        {
            buildingUuid = building.uuid,
            goldItem = currency == eCurrency.Gold ? itemDB.pay(currency, price) : null,
            gemItem = currency == eCurrency.Gem ? itemDB.pay(currency, price) : null,
            value = building.slot,
        };
    }

    /// <summary>Until the player has the level for a slot, they may buy it early for gems.</summary>
    private static (eCurrency currency, int price) findPrice(RoomSlotRow row, eCurrency asked)
    {
        // The currency asked for counts only below row.level1; from that level on row.priceType1
        // decides. With level1 at 5, a level 4 player who asks for gems pays unlockPrice2, while
        // at level 5 a row priced in gems costs unlockPrice1.
        bool isEarly = getDB<UserDB>(eDB.User).userLevel.level < row.level1;
        var currency = isEarly ? asked : row.priceType1;
        return currency switch
        {
            eCurrency.Gem => (currency, isEarly ? row.unlockPrice2 : row.unlockPrice1),
            eCurrency.Gold => (currency, row.unlockPrice1),
            _ => (eCurrency.None, 0),
        };
    }
}
