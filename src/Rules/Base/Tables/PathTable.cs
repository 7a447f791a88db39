namespace Fernhoof.Base;

/// <summary>A folder of the resources; row 1 is the default one.</summary>
public class PathRow : TableRow
{
    public string path { get; private set; } = "";

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        path = toString(cells, ref column, false);
    }
}

public class PathTable : Table<PathRow>;
