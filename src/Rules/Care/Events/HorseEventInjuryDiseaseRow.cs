/*
 * Adds the cure columns that injury and disease rows share.
 */
namespace Fernhoof.Care;

public class HorseEventInjuryDiseaseRow : HorseEventTypeRow
{
    public int cureCoolTime { get; private set; }
    public eCurrency cureCurrencyType { get; private set; }
    public int cureCurrencyValue { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        // The common event columns stand first, and the shared column index moves past them.
        base.parse(cells, ref column);

        cureCoolTime = toInt(cells, ref column);
        cureCurrencyType = toEnum<eCurrency>(cells, ref column);
        cureCurrencyValue = toInt(cells, ref column);
    }
}
