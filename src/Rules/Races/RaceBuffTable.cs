namespace Fernhoof.Races;

/// <summary>A bonus for a horse of a spin race. The row id is the stat.</summary>
public class RaceBuffRow : TableRow
{
    public int itemId { get; private set; }
    public int priceType { get; private set; }
    public int priceValue { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        itemId = toInt(cells, ref column);
        priceType = toInt(cells, ref column);
        priceValue = toInt(cells, ref column);
    }
}

public class RaceBuffTable : Table<RaceBuffRow>
{
    public RaceBuffRow? findRaceBuffRows() => rows.draw();
}
