/*
 * Finds the row for a horse's condition, with its gauge colour, injury chances and stat loss, in a
 * table of bands read cell by cell.
 */
namespace Fernhoof.Base;

/// <summary>What a band of conditions does to a horse.</summary>
public class ConditionRow : TableRow
{
    /// <summary>Not part of the band, except 0.</summary>
    public int conditionMin { get; private set; }

    public int conditionMax { get; private set; }

    public Color gaugeColor { get; private set; }
    public float injuryPercentTrain { get; private set; }
    public float injuryPercentRace { get; private set; }

    /// <summary>The share that every race stat loses.</summary>
    public float statusMinus { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Each read moves the column on, so these lines must keep the order of the table's
        // columns.
        conditionMin = toInt(cells, ref column);
        conditionMax = toInt(cells, ref column);
        gaugeColor = toColor(cells, ref column);
        injuryPercentTrain = toFloat(cells, ref column);
        injuryPercentRace = toFloat(cells, ref column);
        statusMinus = toFloat(cells, ref column);
    }
}

public class ConditionTable : Table<ConditionRow>
{
    /// <summary>
    /// With bands 0 to 20 and 20 to 50, a condition of 20 is in the first and 21 in the second;
    /// above the highest band the result is null.
    /// </summary>
    public ConditionRow? findConditionRow(int condition) => condition <= 0
        ? rows.FirstOrDefault(row => row.conditionMin == 0)
        : rows.FirstOrDefault(row => row.conditionMin < condition && condition <= row.conditionMax);
}
