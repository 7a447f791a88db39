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

    /// <summary>Gold that lies ready on the pasture: more for a player who was away for some hours.</summary>
    public static int calcIncome(int userLevel, LocalBuilding ground)
    {
        int income = calcIncome(userLevel, ground.childType, ground.level);
        if (ground.earnedTime == 0 || GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting)
            return income;

        long piled = (Clock.Current.Now.Ticks - ground.earnedTime) / (setting.incomePileTime * TimeSpan.TicksPerSecond);
        return income * (1 + (int)Math.Clamp(piled, 0, setting.incomePileCount));
    }

    /// <summary>How long what lies ready, or will, still grows.</summary>
    public static TimeSpan findGrowthLeft(LocalBuilding ground)
    {
        if (GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting)
            return TimeSpan.Zero;

        TimeSpan growth = TimeSpan.FromSeconds(setting.incomePileTime * setting.incomePileCount);
        long passed = ground.earnedTime == 0 ? 0 : Clock.Current.Now.Ticks - ground.earnedTime;
        return new TimeSpan(Math.Clamp(growth.Ticks - passed, 0, growth.Ticks));
    }
}
