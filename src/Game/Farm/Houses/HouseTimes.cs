using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>Better buildings shorten what is done in them.</summary>
public static class HouseTimes
{
    extension(GameCoolTimeHelper timers)
    {
        /// <summary>How long something takes that the player's building of this kind shortens.</summary>
        public int reduceCoolTime(eFarmHouse kind, int second) => timers.reduceCoolTime(ItemHelper.instance.findBuildingByType(kind), second);

        public int reduceCoolTime(LocalBuilding? building, int second) => BuildingRules.reduceTime(building, second);
    }
}
