namespace Fernhoof.Missions;

public class DailyMissionRow : TableRow
{
    public int playerLevelMin { get; private set; }
    public int missionId { get; private set; }

    /// <summary>Progress that completes it.</summary>
    public int missionCount { get; private set; }

    /// <summary>One of them is drawn when the mission is given out.</summary>
    public IReadOnlyList<int> rewardBundleIds { get; private set; } = [];

    /// <summary>What it adds to the quest box.</summary>
    public int boxExp { get; private set; }

    public bool isActive { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        playerLevelMin = toInt(cells, ref column);
        missionId = toInt(cells, ref column);
        missionCount = toInt(cells, ref column);
        rewardBundleIds = toList<int>(cells, ',', ref column) ?? [];
        boxExp = toInt(cells, ref column);
        isActive = toBool(cells, ref column);
    }

    public int getRandBundleId() => ProbabilityHelper.getRand(rewardBundleIds);
}

public class DailyMissionTable : Table<DailyMissionRow>;
