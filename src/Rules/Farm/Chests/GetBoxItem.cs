/*
 * Opens a box and hands its contents to the player. The handler checks the box, its state and the
 * box house, then lets BoxDraw choose the entries before anything is changed, so a refusal leaves
 * the inventory as it was. After that give grants each entry, giveGold adds gold where the row
 * calls for it, and both record what they did in the same answer object. Last, putAway uses up the
 * box or sets a starter box going again.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>How a box comes to be opened.</summary>
public enum eBoxOpenType
{
    None = 0,

    /// <summary>Opened at once for gems, without waiting for its timer.</summary>
    CashUse = 1,

    /// <summary>Bought and opened in the shop.</summary>
    ShopOpen = 2,
}

public class C2S_GetBoxItem : C2S
{
    public eBoxOpenType eOpenType;
    public string itemUuid = "";

    public C2S_GetBoxItem() => m_pid = (int)eProtocol.GetBoxItem;
}

public class S2C_GetBoxItem : S2C
{
    public string boxUuid = "";
    public LocalBaseItem? gold;
    public List<LocalBaseItem> addItems = [];
    public List<ProtocolGetBoxItem.Data> boxItems = [];
}

/// <summary>Opens a box: draws what is in it and gives it to the player.</summary>
public partial class ProtocolGetBoxItem : GameProtocol<C2S_GetBoxItem, S2C_GetBoxItem>
{
    protected override S2C_GetBoxItem answer(C2S_GetBoxItem request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (itemDB.findByUuid(request.itemUuid) is not { parentsType: (int)eItem.Box } box)
            return refuse(eProtocolError.InvalidStudHorseId);
        if (request.eOpenType == eBoxOpenType.None && box.itemEvent != eItemEvent.OpenDone)
            return refuse(eProtocolError.IsCoolTime);

        var house = BoxRules.findBoxHouse(getDB<FarmDB>(eDB.Farm));
        if (house is null && request.eOpenType != eBoxOpenType.ShopOpen)
            return refuse(eProtocolError.InvalidStudHorseId);
        if (getRow<ItemBoxRow>(eTable.ItemBox, box.id) is not { } row || BoxDraw.draw(row) is not { } entries)
            return refuse(eProtocolError.FailedFindRow);

        var s2c = new S2C_GetBoxItem { boxUuid = box.uuid };
        // Grants run from the highest grade down, and addItems keeps that order.
        foreach (var entry in entries.OrderByDescending(entry => entry.itemGrade))
            give(itemDB, entry, s2c);

        if (row.getGold == 1)
            giveGold(itemDB, RandomSource.Current.Range(row.goldCountMin, row.goldCountMax), s2c);

        // Sorted upwards for the answer. The gold entry has no grade set, so its 0 comes ahead of
        // every positive grade.
        s2c.boxItems = [.. s2c.boxItems.OrderBy(entry => entry.itemGrade)];
        putAway(itemDB, box, house);
        return s2c;
    }

    private static void give(ItemDB itemDB, Data entry, S2C_GetBoxItem s2c)
    {
        // Cannot be null here: BoxDraw.draw gives up on the whole box when an entry has no item
        // row.
        var row = getRow<ItemRow>(eTable.Item, entry.itemId)!;
        // Both isNew and oldItemCount must be read before the grant, which would otherwise count
        // itself. When a small pool yields the same item twice, the second entry is measured after
        // the first grant.
        var held = itemDB.findById(entry.itemId);
        entry.isNew = held is null;
        entry.oldItemCount = itemDB.getCount(row.parentsType, row.childType, row.id);
        var item = itemDB.grant(row, entry.itemCount);
        entry.itemUuid = item.uuid;
        s2c.addItems.Add(item);
        s2c.boxItems.Add(entry);
    }

    private static void giveGold(ItemDB itemDB, int count, S2C_GetBoxItem s2c)
    {
        var gold = itemDB.addCurrency(eCurrency.Gold, count);
        s2c.gold = gold;
        s2c.addItems.Add(gold);
        s2c.boxItems.Add(new Data { itemUuid = gold.uuid, itemId = gold.id, itemCount = count });
    }

    /// <summary>A starter box stays in its slot and fills again; every other box is gone, wherever it stood. Those given with it remain.</summary>
    private static void putAway(ItemDB itemDB, LocalBaseItem box, LocalBuilding? house)
    {
        // Null for a box opened without a house or standing in no slot; the box is then used up
        // without a slot to clear.
        var slot = house?.slotList.Find(slot => slot.horseUuid == box.uuid);
        if (slot is { itemEvent: eItemEvent.Lock })
        {
            // No timer is started here. If none exists for the box, ProtocolGetFarmListNew finds
            // it in Opening and gives it the full time.
            box.itemEvent = eItemEvent.Opening;
            return;
        }

        // A record with a count of 3 drops to 2 and keeps its slot; only the last one clears the
        // slot and deletes the record.
        if (--box.count > 0)
            return;
        if (slot is not null)
            slot.horseUuid = "";

        box.itemEvent = eItemEvent.Waiting;
        itemDB.delete(box.uuid);
    }
}
