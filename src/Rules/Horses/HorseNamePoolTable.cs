namespace Fernhoof;

/// <summary>Names for horses. The ids count from 1 without a gap.</summary>
public class HorseNamePoolRow : TableRow
{
    public string name { get; private set; } = "";

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        name = toString(cells, ref column, false);
    }
}

public class HorseNamePoolTable : Table<HorseNamePoolRow>
{
    public string? getName(int rowId) => rows.FirstOrDefault(row => row.id == rowId)?.name;

    public string? getRandName() => getName(RandomSource.Current.Range(0, rows.Count) + 1);
}
