namespace Fernhoof.Rewards;

public class CrownRewardRow : TableRow
{
    /// <summary>Crowns in all, not since the last reward.</summary>
    public int needCrown { get; private set; }

    /// <summary>One of them is drawn when the rewards are made.</summary>
    public IReadOnlyList<int> rewardBundleIds { get; private set; } = [];

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        needCrown = toInt(cells, ref column);
        rewardBundleIds = toList<int>(cells, ',', ref column) ?? [];
    }

    public int getRandBundleId() => ProbabilityHelper.getRand(rewardBundleIds);
}

public class CrownRewardTable : Table<CrownRewardRow>
{
    public int getMaxNeedCrown() => rows.LastOrDefault()?.needCrown ?? 0;
}
