/*
 * Reads table rows that name an item by type and id and give its count; the reads share one
 * running column, so their order must be that of the cells.
 */
namespace Fernhoof.Player;

public class DefaultItemRow : TableRow
{
    public eItem itemType { get; private set; }
    public int itemId { get; private set; }
    public int itemCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        itemType = toEnum<eItem>(cells, ref column);
        itemId = toInt(cells, ref column);
        itemCount = toInt(cells, ref column);
    }
}

public class DefaultItemTable : Table<DefaultItemRow>;
