using Fernhoof.Horses;

namespace Fernhoof.Farm;

public static class StableRules
{
    /// <summary>How many grown horses the stable holds.</summary>
    public static int countStalls(FarmDB farmDB) => farmDB.farms.findBuildingWithType((int)eFarmHouse.HorseHouse)?.slot ?? 0;

    /// <summary>Whether another grown horse finds a place.</summary>
    public static eProtocolError checkRoom(HorseDB horseDB, FarmDB farmDB)
    {
        if (farmDB.farms.findBuildingWithType((int)eFarmHouse.HorseHouse) is not { } stable)
            return eProtocolError.FailedFindFarm;

        return horseDB.getHorseCountCurrent() < stable.slot ? eProtocolError.None : eProtocolError.NotEnoughItem;
    }
}
