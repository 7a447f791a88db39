using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Player;
using Fernhoof.Races;

namespace Fernhoof.Base;

/// <summary>Small rules that several topics ask.</summary>
public static class SharedRules
{
    private const int CrownPlaces = 4;

    public static bool isInjuryOrDiseaseEvent(eItemEvent itemEvent) =>
        itemEvent is eItemEvent.Disease or eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury;

    public static bool isShoesItem(int parentsType, int childType) =>
        parentsType == (int)eItem.Equip && childType == (int)eEquip.Shoes;

    /// <summary>Crowns for a finish: 3, 2 and 1 for the first three, nothing after that.</summary>
    public static int calcCrownByRanking(int ranking) => Math.Max(CrownPlaces - ranking, 0);

    /// <summary>Metres; 0 for a length that does not exist.</summary>
    public static int getRealTrackLength(eTrackLength trackLength) => trackLength switch
    {
        eTrackLength.TL_1000 => 1000,
        eTrackLength.TL_1200 => 1200,
        eTrackLength.TL_1400 => 1400,
        eTrackLength.TL_1800 => 1800,
        eTrackLength.TL_2000 => 2000,
        _ => 0,
    };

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
}
