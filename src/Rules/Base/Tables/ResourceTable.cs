namespace Fernhoof.Base;

/// <summary>A file or template that the other tables name by its id.</summary>
public class ResourceRow : TableRow
{
    public string filename { get; private set; } = "";

    /// <summary>0 or less: the file name is the whole path.</summary>
    public int pathId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        filename = toString(cells, ref column, false);
        pathId = toInt(cells, ref column);
    }
}

public class ResourceTable : Table<ResourceRow>;
