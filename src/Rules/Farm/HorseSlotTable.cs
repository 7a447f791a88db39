/*
 * Prices the horse slots bought one by one: a purchase reads the row whose id is the number of the
 * next slot and charges that row's currency and amount.
 */
namespace Fernhoof;

/// <summary>The price of a further place for a horse.</summary>
public class HorseSlotRow : TableRow
{
    public eCurrency buyCurrencyType { get; private set; }
    public int buyCurrencyValue { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        buyCurrencyType = toEnum<eCurrency>(cells, ref column);
        buyCurrencyValue = toInt(cells, ref column);
    }
}

public class HorseSlotTable : Table<HorseSlotRow>;
