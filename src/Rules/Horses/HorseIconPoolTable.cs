/*
 * Maps a row id to that row's icon id, taking the first match and giving 0 when no row has the id.
 */
namespace Fernhoof.Horses;

public class HorseIconPoolRow : TableRow
{
    public int iconId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        iconId = toInt(cells, ref column);
    }
}

public class HorseIconPoolTable : Table<HorseIconPoolRow>
{
    public int getIconId(int rowId) => rows.FirstOrDefault(row => row.id == rowId)?.iconId ?? 0;
}
