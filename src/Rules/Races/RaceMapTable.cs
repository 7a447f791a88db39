namespace Fernhoof.Races;

/// <summary>Where a race lies on the map of its country. The row id is the race.</summary>
public class RaceMapRow : TableRow
{
    /// <summary>From the upper left of the drawing, in its own measure.</summary>
    public int x { get; private set; }

    public int y { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        x = toInt(cells, ref column);
        y = toInt(cells, ref column);
    }
}

public class RaceMapTable : Table<RaceMapRow>;
