/*
 * Reads a complete horse from a table row and gathers its stats in one RaceHorseStat, partly
 * straight from cells and partly from the row's own properties.
 */
namespace Fernhoof.Horses;

/// <summary>A horse that is written out in a table.</summary>
public class HorseRow : TableRow
{
    public string name { get; private set; } = "";
    public int iconId { get; private set; }
    public int level { get; private set; }
    public long exp { get; private set; }
    public eHorseGrade grade { get; private set; }
    public int kindId { get; private set; }
    public int condition { get; private set; }
    public float endurance { get; private set; }
    public ePreferencePosition preferencePosition { get; private set; }

    /// <summary>
    /// Created once with the row and filled by parse, so a change made through it changes the row
    /// itself.
    /// </summary>
    public RaceHorseStat stat { get; } = new();

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        name = toString(cells, ref column, false);
        iconId = toInt(cells, ref column);
        level = toInt(cells, ref column);
        exp = toLong(cells, ref column);
        grade = toEnum<eHorseGrade>(cells, ref column);
        kindId = toInt(cells, ref column);
        condition = toInt(cells, ref column);
        endurance = toFloat(cells, ref column);
        stat.speed = toFloat(cells, ref column);
        stat.gallop = toFloat(cells, ref column);
        stat.acceleration = toFloat(cells, ref column);
        preferencePosition = toEnum<ePreferencePosition>(cells, ref column);

        // No cell supplies balance, so every row gets 20. The three values below repeat properties
        // of the row and can be copied only after their cells have been read.
        stat.balance = 20;
        stat.prefer = preferencePosition;
        stat.condition = condition;
        stat.endurance = endurance;
    }
}
