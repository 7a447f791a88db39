/*
 * Reads the resource id of each farm from the table, after the base row's columns.
 */
namespace Fernhoof.Farm;

public class FarmRow : TableRow
{
    public int resourceId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        resourceId = toInt(cells, ref column);
    }
}

public class FarmTable : Table<FarmRow>;
