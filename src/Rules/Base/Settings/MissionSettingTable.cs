namespace Fernhoof.Base;

/// <summary>Times and prices of the missions of the day; the game reads row 1.</summary>
public class MissionSettingRow : TableRow
{
    /// <summary>Seconds until a new mission takes the place of a finished one.</summary>
    public int dailyMissionGenerateTime { get; private set; }

    /// <summary>Minutes after midnight.</summary>
    public int dailyRewardResetTime { get; private set; }

    /// <summary>Free changes a day.</summary>
    public int dailyMissionRenewFree { get; private set; }

    public int dailyMissionRenewPrice { get; private set; }

    /// <summary>Gems for the new mission at once.</summary>
    public int dailyMissionGeneratePrice { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        dailyMissionGenerateTime = toInt(cells, ref column);
        dailyRewardResetTime = toInt(cells, ref column);
        dailyMissionRenewFree = toInt(cells, ref column);
        dailyMissionRenewPrice = toInt(cells, ref column);
        dailyMissionGeneratePrice = toInt(cells, ref column);
    }
}

public class MissionSettingTable : Table<MissionSettingRow>;
