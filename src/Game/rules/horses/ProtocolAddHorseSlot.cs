/*
 * Sells the next horse slot at the price in its table row. With 3 slots, row 4 is looked up; past
 * the last row it refuses.
 */
namespace Fernhoof;

public class ProtocolAddHorseSlot : GameProtocol<C2S_AddHorseSlot, S2C_AddHorseSlot>
{
    protected override S2C_AddHorseSlot answer(C2S_AddHorseSlot request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var itemDB = getDB<ItemDB>(eDB.Item);
        int next = horseDB.slotCount + 1;
        if (next > getTable<HorseSlotTable>(eTable.HorseSlot).rowCount || getRow<HorseSlotRow>(eTable.HorseSlot, next) is not { } row)
            return refuse(eProtocolError.MaxHorseSlot);
        // Checked before anything changes, so a refusal leaves the slot count and the currency as
        // they were.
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
