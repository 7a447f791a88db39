namespace Fernhoof.Care;

public class HorseHeartLightningEventRow : HorseEventTypeRow
{
    public int coolTime { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        coolTime = toInt(cells, ref column);
    }
}

public class HorseHeartLightningEventTable : Table<HorseHeartLightningEventRow>
{
    /// <summary>The first row of the event; null when there is none.</summary>
    public HorseHeartLightningEventRow? findRow(eItemEvent horseEvent) =>
        rows.FirstOrDefault(row => row.horseEvent == horseEvent);
}
