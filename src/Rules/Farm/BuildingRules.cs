namespace Fernhoof.Farm;

/// <summary>What the buildings of the farm do at their levels.</summary>
public static class BuildingRules
{
    extension(GameTableHelper tables)
    {
        public ItemBuildingTable getItemBuildingTable() => tables.getTable<ItemBuildingTable>(eTable.ItemBuildingTable);
    }

    /// <summary>The scene of the played farm grows with its ground. 0 when there is no ground yet.</summary>
    public static int getFarmResourceId(this FarmDB farmDB) =>
        farmDB.farms.findBuildingWithType((int)eFarmHouse.Ground)?.findRow()?.resourceId ?? 0;

    /// <summary>How long something takes that a building shortens. Without the building it takes its full time.</summary>
    public static int reduceTime(LocalBuilding? building, int second) =>
        building?.findRow() is { } row ? second - (int)MathF.Round(row.value * second) : second;

    private static ItemBuildingRow? findRow(this LocalBuilding building) =>
        GameTableHelper.instance.getItemBuildingTable().findItemRow(building.childType, building.level);
}
