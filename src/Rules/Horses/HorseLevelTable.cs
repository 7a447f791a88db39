namespace Fernhoof.Horses;

/// <summary>A horse level. The row id is the level.</summary>
public class HorseLevelRow : TableRow
{
    /// <summary>Experience that fills the level.</summary>
    public long maxExp { get; private set; }

    /// <summary>0 at the last level.</summary>
    public int nextId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        maxExp = toLong(cells, ref column);
        nextId = toInt(cells, ref column);
    }
}

public class HorseLevelTable : Table<HorseLevelRow>;
