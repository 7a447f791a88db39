namespace Fernhoof.Care;

public class HorseInjuryEventRow : HorseEventInjuryDiseaseRow
{
    /// <summary>In percent in the file.</summary>
    public float probability { get; private set; }

    public int enterRaceCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        probability = toInt(cells, ref column) / 100f;
        enterRaceCount = toInt(cells, ref column);
    }
}

public class HorseInjuryEventTable : Table<HorseInjuryEventRow>
{
    /// <summary>The first row of the event; null when there is none.</summary>
    public HorseInjuryEventRow? findRow(eItemEvent horseEvent) => rows.FirstOrDefault(row => row.horseEvent == horseEvent);
}
