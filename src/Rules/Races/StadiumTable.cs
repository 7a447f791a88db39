namespace Fernhoof;

public class StadiumRow : TableRow
{
    public int nameId { get; private set; }

    /// <summary>Number of the race scene.</summary>
    public int scened { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        scened = toInt(cells, ref column);
    }
}

public class StadiumTable : Table<StadiumRow>;
