/*
 * Puts an item to use on the farm. It accepts an item the player has if it is of type Equip or
 * Npc, and shoes the player does not have yet, then hands the item to LocalFarms.setCurItem under
 * the farm's uuid. The answer names the id now in use and the id it replaced, 0 if there was none.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

public class C2S_SetCurItem : C2S
{
    public int row;

    public C2S_SetCurItem() => m_pid = (int)eProtocol.SetCurItem;
}

public class S2C_SetCurItem : S2C
{
    public int removeId;
    public int curId;
}

public class ProtocolSetCurItem : GameProtocol<C2S_SetCurItem, S2C_SetCurItem>
{
    protected override S2C_SetCurItem answer(C2S_SetCurItem request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        var item = itemDB.findById(request.row);
        if (item is null)
        {
            // Shoes may be tried on before they are bought; without uses they do not start a race.
            if (getRow<ItemRow>(eTable.Item, request.row) is not { } row || !EquipEffects.isShoesItem(row.parentsType, row.childType))
                return refuse(eProtocolError.FailedFindHorse);

            // The type check below is not reached from here; isShoesItem has already tested the
            // row.
            item = itemDB.grant(row, 0);
        }
        else if ((eItem)item.parentsType is not (eItem.Equip or eItem.Npc))
        {
            return refuse(eProtocolError.InvalidItemType);
        }

        var farmDB = getDB<FarmDB>(eDB.Farm);
        return new S2C_SetCurItem { removeId = farmDB.farms.setCurItem(item, farmDB.getFarmUuid()), curId = item.id };
    }
}
