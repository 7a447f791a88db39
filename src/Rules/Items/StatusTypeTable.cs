namespace Fernhoof.Items;

/// <summary>The name of a stat. The row id is the status type.</summary>
public class StatusTypeRow : TableRow
{
    public int nameId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
    }
}

public class StatusTypeTable : Table<StatusTypeRow>;
