/*
 * Sells the next horse slot. The current slot count plus one serves as row id in HorseSlotTable,
 * and that row's price is checked and then paid. The count is raised only after both checks have
 * passed, so a refusal changes nothing.
 */
namespace Fernhoof;

public class C2S_AddHorseSlot : C2S
{
    public C2S_AddHorseSlot() => m_pid = (int)eProtocol.AddHorseSlot;
}

public class S2C_AddHorseSlot : S2C
{
    public LocalBaseItem item = null!;
    public int horseCount;
    public int slotCount;
}

public class ProtocolAddHorseSlot : GameProtocol<C2S_AddHorseSlot, S2C_AddHorseSlot>
{
    protected override S2C_AddHorseSlot answer(C2S_AddHorseSlot request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var itemDB = getDB<ItemDB>(eDB.Item);
        int next = horseDB.slotCount + 1;
        // The number of rows is the upper limit: with 5 rows and 5 slots, next is 6 and is
        // refused. A gap in the row ids is refused with the same error.
        if (next > getTable<HorseSlotTable>(eTable.HorseSlot).rowCount || getRow<HorseSlotRow>(eTable.HorseSlot, next) is not { } row)
            return refuse(eProtocolError.MaxHorseSlot);
        if (itemDB.checkPrice(row.buyCurrencyType, row.buyCurrencyValue) != eProtocolError.None)
            return refuse(eProtocolError.NotEnoughGold);

        horseDB.slotCount = next;
        return new S2C_AddHorseSlot
        {
            item = itemDB.pay(row.buyCurrencyType, row.buyCurrencyValue),
            slotCount = next,
            horseCount = horseDB.horseCount,
        };
    }
}
