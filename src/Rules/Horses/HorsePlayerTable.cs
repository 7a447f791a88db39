/*
 * Holds the horses a new player can start with, stats written out.
 * HorseBirthStatusTable.createLocalHorseDefault turns a row into a horse: horseId picks the item,
 * grade and quality pick the grade row, and the five stats are used as they stand instead of being
 * rolled.
 */
namespace Fernhoof.Horses;

/// <summary>A horse of a new player.</summary>
public class HorsePlayerRow : TableRow
{
    /// <summary>Item id.</summary>
    public int horseId { get; private set; }

    public eHorseGrade grade { get; private set; }
    public eHorseQuality quality { get; private set; }
    public int mateCount { get; private set; }
    public eGender gender { get; private set; }
    public ePreferencePosition preferId { get; private set; }
    public ePreferenceTrack trackId { get; private set; }
    public float speed { get; private set; }
    public float accel { get; private set; }
    public float gallop { get; private set; }
    public float endurance { get; private set; }
    public float balance { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        horseId = toInt(cells, ref column);
        grade = toEnum<eHorseGrade>(cells, ref column);
        quality = toEnum<eHorseQuality>(cells, ref column);
        mateCount = toInt(cells, ref column);
        gender = toEnum<eGender>(cells, ref column);
        preferId = toEnum<ePreferencePosition>(cells, ref column);
        trackId = toEnum<ePreferenceTrack>(cells, ref column);
        // Acceleration comes before gallop here, but the RaceHorseStat constructor takes gallop
        // second; mind the order when passing these on.
        speed = toFloat(cells, ref column);
        accel = toFloat(cells, ref column);
        gallop = toFloat(cells, ref column);
        endurance = toFloat(cells, ref column);
        balance = toFloat(cells, ref column);
    }
}

public class HorsePlayerTable : Table<HorsePlayerRow>
{
    /// <summary>
    /// Gives all rows unfiltered, through a read-only interface.
    /// </summary>
    public IReadOnlyList<HorsePlayerRow> findDefaultRows() => rows;
}
