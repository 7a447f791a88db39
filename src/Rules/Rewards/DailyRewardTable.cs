namespace Fernhoof.Rewards;

public class DailyRewardRow : TableRow
{
    /// <summary>One of them is drawn when the rewards of the day are made.</summary>
    public IReadOnlyList<int> rewardBundleIds { get; private set; } = [];

    public int boxExp { get; private set; }

    /// <summary>Seconds to wait for this reward.</summary>
    public int coolTime { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        rewardBundleIds = toList<int>(cells, ',', ref column) ?? [];
        boxExp = toInt(cells, ref column);
        coolTime = toInt(cells, ref column);
    }

    public int getRandBundleId() => ProbabilityHelper.getRand(rewardBundleIds);
}

public class DailyRewardTable : Table<DailyRewardRow>;
