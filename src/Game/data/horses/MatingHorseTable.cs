/*
 * Adds a price to a horse row: the base reads its own cells first and moves column on, then
 * currency and amount follow.
 */
namespace Fernhoof;

/// <summary>A stud that is offered as the other parent.</summary>
public class MatingHorseRow : HorseRow
{
    public eCurrency buyType { get; private set; }
    public int buyValue { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        buyType = toEnum<eCurrency>(cells, ref column);
        buyValue = toInt(cells, ref column);
    }
}

public class MatingHorseTable : Table<MatingHorseRow>;
