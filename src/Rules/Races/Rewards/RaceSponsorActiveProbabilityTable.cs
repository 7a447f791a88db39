namespace Fernhoof.Races;

/// <summary>The chance that a sponsor turns up after a race.</summary>
public class RaceSponsorActiveProbabilityRow : TableRow
{
    public int horseLevel { get; private set; }

    /// <summary>In percent in the file.</summary>
    public float probability { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        horseLevel = toInt(cells, ref column);
        probability = toFloat(cells, ref column) * 0.01f;
    }
}

public class RaceSponsorActiveProbabilityTable : Table<RaceSponsorActiveProbabilityRow>
{
    public bool isActive(int horseLevel) =>
        rows.FirstOrDefault(row => row.horseLevel == horseLevel) is { } row && ProbabilityHelper.isIn(row.probability);
}
