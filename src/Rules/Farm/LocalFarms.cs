/*
 * Holds the farm state in four serialized lists, where other rules look up buildings and staff.
 * The add methods copy the types from the item table's row, give the entry a new uuid and return
 * null, adding nothing, when the row is missing. The list getters hand out the lists themselves,
 * so a caller who changes one changes the farm. Lookups for a single entry return the first match
 * or null, and callers change state directly on the object they get.
 */
namespace Fernhoof.Farm;

/// <summary>Farms, all their buildings and staff, and the items in use.</summary>
public class LocalFarms
{
    [Serialized] private List<LocalFarm> m_farms = [];
    [Serialized] private List<LocalBuilding> m_buildings = [];
    [Serialized] private List<LocalNpc> m_npc = [];
    [Serialized] private List<LocalBaseItem> m_curItems = [];

    public IEnumerator<LocalFarm> getEnumerator() => m_farms.GetEnumerator();
    public List<LocalFarm> getFarms() => m_farms;
    public List<LocalBuilding> getBuildings() => m_buildings;
    public List<LocalNpc> getNpc() => m_npc;
    public List<LocalNpc> getNpcAll() => m_npc;
    public List<LocalBaseItem> getCurItem() => m_curItems;

    public LocalFarm? add(int itemId)
    {
        ItemRow? row = findItemRow(itemId);
        if (row == null)
            return null;
        var farm = new LocalFarm(LocalBaseItem.newUuid())
        {
            parentsType = row.parentsType,
            childType = row.childType,
            id = row.id,
            level = 1,
        };
        m_farms.Add(farm);
        return farm;
    }

    public LocalFarm? find(string uuid) => m_farms.Find(farm => farm.uuid == uuid);

    public LocalFarm? findByType(int type) => m_farms.Find(farm => farm.childType == type);

    /// <summary>
    /// A building takes its starting level from the caller, whereas farms and staff begin at level
    /// 1.
    /// </summary>
    public LocalBuilding? addBuildings(int itemId, string own, int level)
    {
        ItemRow? row = findItemRow(itemId);
        if (row == null)
            return null;
        var building = new LocalBuilding(LocalBaseItem.newUuid(), own)
        {
            parentsType = row.parentsType,
            childType = row.childType,
            id = row.id,
            level = level,
        };
        // The counter of a new building is 0, so its one slot gets number 1, whatever the level.
        building.addSlot(1);
        m_buildings.Add(building);
        return building;
    }

    public LocalBuilding? findBuildings(string uuid, int type) =>
        m_buildings.Find(building => building.uuid == uuid && building.childType == type);

    public LocalBuilding? findBuildingWithId(string uuid) => m_buildings.Find(building => building.uuid == uuid);

    /// <summary>
    /// With several buildings of one type, the one added first is found.
    /// </summary>
    public LocalBuilding? findBuildingWithType(int type) => m_buildings.Find(building => building.childType == type);

    public LocalNpc? addNpc(int itemId, string own)
    {
        ItemRow? row = findItemRow(itemId);
        if (row == null)
            return null;
        var npc = new LocalNpc(LocalBaseItem.newUuid(), own)
        {
            parentsType = row.parentsType,
            childType = row.childType,
            id = row.id,
            count = 1,
            level = 1,
            grade = row.grade,
        };
        m_npc.Add(npc);
        return npc;
    }

    public LocalNpc? findNpc(string uuid, int type) => m_npc.Find(npc => npc.uuid == uuid && npc.childType == type);

    public LocalNpc? findNpcWithId(string uuid) => m_npc.Find(npc => npc.uuid == uuid);

    /// <summary>
    /// Relies on the horseuuid that HorseCoolTime.start writes into the helper. If two members name
    /// the same horse, the earlier one in the list is found.
    /// </summary>
    public LocalNpc? findNpcWithHorseId(string horseUuid) => m_npc.Find(npc => npc.horseuuid == horseUuid);

    public LocalNpc? findNpcDefault() => m_npc.FirstOrDefault();

    public List<LocalNpc> findNpcWithTypeAll(int type) => m_npc.FindAll(npc => npc.childType == type);

    /// <summary>
    /// A member is available only with no event and fewer than MaxUse uses: at 99 it is still
    /// offered, at 100 no longer.
    /// </summary>
    public LocalNpc? findNpcNotTakenByType(int type) =>
        m_npc.Find(npc => npc.childType == type && npc.itemEvent == eItemEvent.None && npc.count < LocalNpc.MaxUse);

    /// <summary>Gives the event to the staff member; answers whether it could still take one more use.</summary>
    public bool setNpcUse(string uuid, eItemEvent itemEvent)
    {
        LocalNpc? npc = findNpcWithId(uuid);
        if (npc == null)
            return false;
        // The answer is settled before the count rises, so the use that brings 99 to 100 still
        // returns true. New staff start with a count of 1, which leaves 99 counted uses.
        bool isUsable = npc.count < LocalNpc.MaxUse;
        if (isUsable)
            npc.count++;
        // The event is set even when the uses are spent and false is returned; only an unknown
        // uuid changes nothing.
        npc.itemEvent = itemEvent;
        return isUsable;
    }

    /// <summary>Puts the item to use in place of the owner's item of that kind; answers the replaced item's id, or 0.</summary>
    public int setCurItem(LocalBaseItem item, string own)
    {
        // The search must come before the new item is added, or it could find that item instead of
        // the one to replace. An item that this owner already uses is found itself, removed and
        // added again, so it is not listed twice and its own id is answered.
        LocalBaseItem? replaced = findCurItem(item.parentsType, item.childType, own);
        if (replaced != null)
            m_curItems.Remove(replaced);
        // findCurItem compares the owner too, so without this the next call would not find the
        // item as the one to replace.
        item.own = own;
        m_curItems.Add(item);
        return replaced?.id ?? 0;
    }

    public LocalBaseItem? findCurItem(int parentsType, int childType, string own) =>
        m_curItems.Find(item => item.parentsType == parentsType && item.childType == childType && item.own == own);

    private static ItemRow? findItemRow(int itemId) => GameTableHelper.instance.getRow<ItemRow>(eTable.Item, itemId);
}
