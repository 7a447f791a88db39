/*
 * Adds a prefabId to item rows, read from the first cell after the inherited columns.
 */
namespace Fernhoof.Items;

public class DecorationRow : ItemRow
{
    public int prefabId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        prefabId = toInt(cells, ref column);
    }
}

public class DecorationTable : Table<DecorationRow>;
