/*
 * Gives the traits that SeasonGifts puts on a horse won from the pass, looked up by the horse's
 * item id.
 */
namespace Fernhoof.Season;

/// <summary>A horse of the season pass. The row id is its item id.</summary>
public class PassRewardHorseRow : TableRow
{
    public eHorseGrade horseGrade { get; private set; }
    public eHorseQuality horseQuality { get; private set; }
    public int mateCount { get; private set; }
    public ePreferenceTrack preferenceTrack { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // The order of these reads is the column order of the table, so both have to change
        // together.
        horseGrade = toEnum<eHorseGrade>(cells, ref column);
        horseQuality = toEnum<eHorseQuality>(cells, ref column);
        mateCount = toInt(cells, ref column);
        preferenceTrack = toEnum<ePreferenceTrack>(cells, ref column);
    }
}

public class PassRewardHorseTable : Table<PassRewardHorseRow>;
