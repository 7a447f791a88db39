using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>Finds buildings with their room, and the people who work there.</summary>
public static class HouseItems
{
    extension(ItemHelper items)
    {
        private IEnumerable<LocalNpc> npcs => items.all.OfType<LocalNpc>();

        public LocalNpc? findNpcDefault(eNpc kind) => items.npcs.FirstOrDefault(npc => npc.childType == (int)kind);

        /// <summary>Somebody of this trade who has nothing to do.</summary>
        public LocalNpc? findNpcDefaultStatusNone(eNpc kind) =>
            items.npcs.FirstOrDefault(npc => npc.childType == (int)kind && npc.itemEvent == eItemEvent.None);

        public List<LocalNpc> findNpcByTypeAll(eNpc kind) => [.. items.npcs.Where(npc => npc.childType == (int)kind)];

        public LocalNpc? findNpcByUuid(string? uuid) => items.npcs.FirstOrDefault(npc => npc.uuid == uuid);

        public LocalNpc? findNpcByHorseUuid(string? horseUuid) => items.npcs.FirstOrDefault(npc => npc.horseuuid == horseUuid);

        public LocalBuilding? findBuildingByType(eFarmHouse kind) =>
            items.all.OfType<LocalBuilding>().FirstOrDefault(building => building.childType == (int)kind);

        public LocalBuilding? findBuildingWithId(string? uuid) =>
            string.IsNullOrEmpty(uuid) ? null : items.findItemByUuid(uuid) as LocalBuilding;

        /// <summary>Another grown horse has room.</summary>
        public bool checkHorseHouseAvailable() => items.isRoomLeft(eFarmHouse.HorseHouse, eHorseBio.Adult);

        /// <summary>There will be a stall for one more foal when it and all others have grown up.</summary>
        public bool checkStallForFoal() => items.findBuildingByType(eFarmHouse.HorseHouse) is { } stable && items.getHorseCount() < stable.slot;

        /// <summary>Another foal has room.</summary>
        public bool checkFoalHouseAvailable() => items.isRoomLeft(eFarmHouse.FoalHouse, eHorseBio.Baby);

        /// <summary>The stable has a free place, or can still get one.</summary>
        public bool checkHorseHouseMax() => items.canHold(eFarmHouse.HorseHouse, eHorseBio.Adult);

        /// <summary>The same for foals.</summary>
        public bool checkFoalHouseMax() => items.canHold(eFarmHouse.FoalHouse, eHorseBio.Baby);

        private bool isRoomLeft(eFarmHouse kind, eHorseBio bio)
        {
            int count = items.getMyHorseAllByBio(bio).Count;
            return items.findBuildingByType(kind) is { } house && count < house.slot && count < roomSlots.findMaxSlotCount((int)kind);
        }

        private bool canHold(eFarmHouse kind, eHorseBio bio) => items.findBuildingByType(kind) is { } house
            && (house.slot < roomSlots.findLimit((int)kind) || items.getMyHorseAllByBio(bio).Count < house.slot);
    }

    private static RoomSlotTable roomSlots => GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable);
}
