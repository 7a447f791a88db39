namespace Fernhoof.Base;

/// <summary>Numbers of the whole game; the game reads row 1.</summary>
public class GameSettingRow : TableRow
{
    /// <summary>What a new player owns.</summary>
    public int defaultGold { get; private set; }

    /// <summary>What a new player owns.</summary>
    public int defaultCash { get; private set; }

    /// <summary>Seconds between two collections of the farm's income.</summary>
    public int incomeTime { get; private set; }

    /// <summary>Minutes that one price step covers when a timer is ended with gems.</summary>
    public int completeTime { get; private set; }

    /// <summary>Gems of a price step.</summary>
    public int completeCash { get; private set; }

    /// <summary>Minutes that an advert takes off a timer.</summary>
    public int adsReduceTime { get; private set; }

    public int incomeNpcShowCount { get; private set; }

    /// <summary>Seconds until the horse shop has new horses.</summary>
    public int shopHorseTime { get; private set; }

    /// <summary>Gems for new horses at once.</summary>
    public int shopRenewCash { get; private set; }

    public int dailyFreeReduceTimeCount { get; private set; }
    public int trackGuideShowCount { get; private set; }
    public int potentialClickShowCount { get; private set; }
    public int gallopClickShowCount { get; private set; }

    /// <summary>Player level that opens mating.</summary>
    public int mateOpenPlayerLevel { get; private set; }

    public int reviewGetRewardsMissionId { get; private set; }

    /// <summary>Ridden races in which the player sees how to tap.</summary>
    public int raceTargetGuideShowCount { get; private set; }

    /// <summary>Highest player level that still sees the hint.</summary>
    public int conditionGuideHandUserLevel { get; private set; }

    /// <summary>Highest player level that still sees the hint.</summary>
    public int missionGuideHandUserLevel { get; private set; }

    /// <summary>Highest player level that still sees the hint.</summary>
    public int farmCoolTimeAlarmLevel { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        defaultGold = toInt(cells, ref column);
        defaultCash = toInt(cells, ref column);
        incomeTime = toInt(cells, ref column);
        completeTime = toInt(cells, ref column);
        completeCash = toInt(cells, ref column);
        adsReduceTime = toInt(cells, ref column);
        incomeNpcShowCount = toInt(cells, ref column);
        shopHorseTime = toInt(cells, ref column);
        shopRenewCash = toInt(cells, ref column);
        dailyFreeReduceTimeCount = toInt(cells, ref column);
        trackGuideShowCount = toInt(cells, ref column);
        potentialClickShowCount = toInt(cells, ref column);
        gallopClickShowCount = toInt(cells, ref column);
        mateOpenPlayerLevel = toInt(cells, ref column);
        reviewGetRewardsMissionId = toInt(cells, ref column);
        raceTargetGuideShowCount = toInt(cells, ref column);
        conditionGuideHandUserLevel = toInt(cells, ref column);
        missionGuideHandUserLevel = toInt(cells, ref column);
        farmCoolTimeAlarmLevel = toInt(cells, ref column);
    }
}

public class GameSettingTable : Table<GameSettingRow>
{
    public GameSettingRow? findItemRow(int id) => rows.FirstOrDefault(row => row.id == id);
}
