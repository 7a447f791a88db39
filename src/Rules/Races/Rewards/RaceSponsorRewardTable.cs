namespace Fernhoof.Races;

/// <summary>A gift of a sponsor.</summary>
public class RaceSponsorRewardRow : TableRow
{
    public eSponsorReward rewardType { get; private set; }

    /// <summary>The child type of the item.</summary>
    public int itemId { get; private set; }

    public int itemCount { get; private set; }

    /// <summary>Weight; in percent in the file.</summary>
    public float probability { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        rewardType = toEnum<eSponsorReward>(cells, ref column);
        itemId = toInt(cells, ref column);
        itemCount = toInt(cells, ref column);
        probability = toFloat(cells, ref column) * 0.01f;
    }
}

public class RaceSponsorRewardTable : Table<RaceSponsorRewardRow>
{
    public RaceSponsorRewardRow? drawRow() => rows.draw(row => row.probability);
}
