using Fernhoof.Farm;

namespace Fernhoof.Horses;

public static class PotentialSlots
{
    /// <summary>The slot of this stage, unless it is locked or not reached yet.</summary>
    public static LocalSlot? findOpen(LocalMyHorse horse, ePotential potential) =>
        horse.potenSlot.Find(slot => slot.slot == (int)potential && slot.itemEvent == eItemEvent.UnLock);
}
