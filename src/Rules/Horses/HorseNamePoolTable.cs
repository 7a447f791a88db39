namespace Fernhoof.Horses;

/// <summary>Names for horses. The ids count from 1 without a gap.</summary>
public class HorseNamePoolRow : TableRow
{
    private int m_textId;

    /// <summary>In the player's language.</summary>
    public string name => GameTableHelper.instance.getString(m_textId);

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        m_textId = toInt(cells, ref column);
    }
}

public class HorseNamePoolTable : Table<HorseNamePoolRow>
{
    public string? getName(int rowId) => rows.FirstOrDefault(row => row.id == rowId)?.name;

    public string? getRandName() => getName(RandomSource.Current.Range(0, rows.Count) + 1);
}
