using Fernhoof.Items;

namespace Fernhoof.Horses;

public static class PotentialSlots
{
    /// <summary>The slot of this stage, unless it is locked or not reached yet.</summary>
    public static LocalSlot? findOpen(LocalMyHorse horse, ePotential potential) =>
        horse.potenSlot.Find(slot => slot.slot == (int)potential && slot.itemEvent == eItemEvent.UnLock);

    /// <summary>Draws a new bonus into a slot. Without a row of that type the slot stays as it is.</summary>
    public static void setLocalSlot(int potentialType, LocalSlot slot)
    {
        var tables = GameTableHelper.instance;
        var drawn = tables.getTable<HorsePotentialTable>(eTable.HorsePotential).draw(potentialType);
        if (drawn is null || tables.getRow<BuffRow>(eTable.Buff, drawn.buffType) is not { } buff)
            return;

        slot.buffType = buff.effectType;
        slot.stat = drawn.buffValue;
    }
}
