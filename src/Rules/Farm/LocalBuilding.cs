/*
 * Keeps the places of one farm building as a list of slots, together with the number given out
 * last. addSlot numbers new slots from that counter, and the find methods go by each slot's
 * isFree.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

public class LocalBuilding : LocalBaseItem
{
    [Serialized] private int m_slot;
    [Serialized] private List<LocalSlot> m_slotList = [];

    /// <summary>Number of the slot created last.</summary>
    public int slot { get => m_slot; set => m_slot = value; }
    public List<LocalSlot> slotList => m_slotList;

    public LocalBuilding()
    {
    }

    public LocalBuilding(string uuid, string own)
    {
        this.uuid = uuid;
        this.own = own;
    }

    public void addSlot(int count)
    {
        // The counter rises before it is used: with m_slot at 2, a count of 2 creates slots 3 and
        // 4 and leaves m_slot at 4. A count of 0 or less adds nothing.
        for (int i = 0; i < count; i++)
            m_slotList.Add(LocalSlot.create(++m_slot, eItemEvent.UnLock));
    }

    public void setLockSlot(string uuid, eItemEvent itemEvent)
    {
        LocalSlot? slot = m_slotList.Find(slot => slot.uuid == uuid);
        if (slot != null)
            slot.itemEvent = itemEvent;
    }

    public LocalSlot? findEmptySlot() => m_slotList.Find(slot => slot.isFree);

    public int findNotEmptySlotCount() => m_slotList.Count(slot => !slot.isFree);
}
