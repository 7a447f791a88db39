/*
 * Reads a table whose rows each name one animation, parsed from the cell after the base row's own.
 */
namespace Fernhoof.Horses;

public class HorseWaitPlayAnimationRow : TableRow
{
    public eHorseAnimation animationId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        animationId = toEnum<eHorseAnimation>(cells, ref column);
    }
}

public class HorseWaitPlayAnimationTable : Table<HorseWaitPlayAnimationRow>;
