using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>Boxes wait in the slots of the box house until the player opens them.</summary>
public static class BoxRules
{
    public static LocalBuilding? findBoxHouse(FarmDB farmDB) =>
        farmDB.farms.findBuildingWithType((int)eFarmHouse.Box);

    /// <summary>Puts a new box into the first free slot. None when there is no room.</summary>
    public static LocalBaseItem? place(FarmDB farmDB, ItemDB itemDB, ItemRow boxRow)
    {
        if (findBoxHouse(farmDB)?.findEmptySlot() is not { } slot)
            return null;

        var box = itemDB.grant(boxRow, 1);
        box.itemEvent = eItemEvent.Waiting;
        slot.horseUuid = box.uuid;
        return box;
    }

    /// <summary>Saved farms may hold places for boxes that are gone: nothing could ever stand there again.</summary>
    public static void freeLostPlaces(FarmDB farmDB, ItemDB itemDB)
    {
        foreach (LocalSlot slot in findBoxHouse(farmDB)?.slotList ?? [])
        {
            if (!slot.isFree && slot.itemEvent != eItemEvent.Lock && itemDB.findByUuid(slot.horseUuid) is null)
                slot.horseUuid = "";
        }
    }
}
