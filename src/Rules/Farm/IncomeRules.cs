using Fernhoof.Missions;

namespace Fernhoof.Farm;

/// <summary>What the farm's pasture earns.</summary>
public static class IncomeRules
{
    /// <summary>Gold of one collection from a building. Buildings that work in percent bring none.</summary>
    public static int calcIncome(int userLevel, int buildingKind, int buildingLevel)
    {
        var tables = GameTableHelper.instance;
        var row = tables.getItemBuildingTable().findItemRow(buildingKind, buildingLevel);
        return row?.valueType == eValueType.Constant && tables.getRow<PlayerRow>(eTable.PlayerTable, userLevel) is not null
            ? (int)row.value
            : 0;
    }
}
