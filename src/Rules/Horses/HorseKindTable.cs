/*
 * Reads a table of horse kinds, whose rows hold a name id followed by an icon id.
 */
namespace Fernhoof.Horses;

public class HorseKindRow : TableRow
{
    public int nameId { get; private set; }
    public int iconId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        iconId = toInt(cells, ref column);
    }
}

public class HorseKindTable : Table<HorseKindRow>;
