using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Client;

/// <summary>Buildings with their room, and the people who work there.</summary>
public partial class ItemHelper
{
    private IEnumerable<LocalNpc> npcs => m_items.OfType<LocalNpc>();

    private static RoomSlotTable roomSlots => GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable);

    public LocalNpc? findNpcDefault(eNpc kind) => npcs.FirstOrDefault(npc => npc.childType == (int)kind);

    /// <summary>Somebody of this trade who has nothing to do.</summary>
    public LocalNpc? findNpcDefaultStatusNone(eNpc kind) =>
        npcs.FirstOrDefault(npc => npc.childType == (int)kind && npc.itemEvent == eItemEvent.None);

    public List<LocalNpc> findNpcByTypeAll(eNpc kind) => [.. npcs.Where(npc => npc.childType == (int)kind)];

    public LocalNpc? findNpcByUuid(string? uuid) => npcs.FirstOrDefault(npc => npc.uuid == uuid);

    public LocalNpc? findNpcByHorseUuid(string? horseUuid) => npcs.FirstOrDefault(npc => npc.horseuuid == horseUuid);

    public LocalBuilding? findBuildingByType(eFarmHouse kind) =>
        m_items.OfType<LocalBuilding>().FirstOrDefault(building => building.childType == (int)kind);

    public LocalBuilding? findBuildingWithId(string? uuid) =>
        string.IsNullOrEmpty(uuid) ? null : findItemByUuid(uuid) as LocalBuilding;

    /// <summary>Another grown horse has room.</summary>
    public bool checkHorseHouseAvailable() => isRoomLeft(eFarmHouse.HorseHouse, eHorseBio.Adult);

    /// <summary>There will be a stall for one more foal when it and all others have grown up.</summary>
    public bool checkStallForFoal() => findBuildingByType(eFarmHouse.HorseHouse) is { } stable && getHorseCount() < stable.slot;

    /// <summary>Another foal has room.</summary>
    public bool checkFoalHouseAvailable() => isRoomLeft(eFarmHouse.FoalHouse, eHorseBio.Baby);

    /// <summary>The stable has a free place, or can still get one.</summary>
    public bool checkHorseHouseMax() =>
        canHold(eFarmHouse.HorseHouse, eHorseBio.Adult, roomSlots.findMaxSlotCount((int)eFarmHouse.HorseHouse));

    /// <summary>The same for foals, whose house never grows past the places that come with it.</summary>
    public bool checkFoalHouseMax() =>
        canHold(eFarmHouse.FoalHouse, eHorseBio.Baby, roomSlots.findDefaultSlotCount((int)eFarmHouse.FoalHouse));

    private bool isRoomLeft(eFarmHouse kind, eHorseBio bio)
    {
        int count = getMyHorseAllByBio(bio).Count;
        return findBuildingByType(kind) is { } house && count < house.slot && count < roomSlots.findMaxSlotCount((int)kind);
    }

    private bool canHold(eFarmHouse kind, eHorseBio bio, int most) =>
        findBuildingByType(kind) is { } house && (house.slot < most || getMyHorseAllByBio(bio).Count < house.slot);
}
