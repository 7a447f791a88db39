/*
 * Adds a condition range to the shared injury and disease columns.
 */
namespace Fernhoof.Care;

public class HorseDiseaseEventRow : HorseEventInjuryDiseaseRow
{
    public iMinMax conditionRange { get; private set; } = new();

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Arguments are evaluated left to right, so the first cell becomes the first bound.
        conditionRange = new(toInt(cells, ref column), toInt(cells, ref column));
    }
}

public class HorseDiseaseEventTable : Table<HorseDiseaseEventRow>;
