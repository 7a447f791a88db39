/*
 * Maps a pair of track and sky states to the injury and stamina figures and icons of a race. Each
 * row is filled by parse, and findRaceStatusRows picks the row for a pair.
 */
namespace Fernhoof.Races;

/// <summary>What going and weather do to a race.</summary>
public class RaceStatusRow : TableRow
{
    /// <summary>An eTrackStatus value.</summary>
    public int trackStatus { get; private set; }

    /// <summary>An eWeatherStatus value.</summary>
    public int skyStatus { get; private set; }

    public float injuryPercent { get; private set; }
    public float staminaPercent { get; private set; }
    public int injuryIcon { get; private set; }
    public int staminaIcon { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        // The base columns come first and the shared column index moves along, so these reads must
        // keep the order of the table's columns.
        base.parse(cells, ref column);

        trackStatus = toInt(cells, ref column);
        skyStatus = toInt(cells, ref column);
        injuryPercent = toFloat(cells, ref column);
        staminaPercent = toFloat(cells, ref column);
        injuryIcon = toInt(cells, ref column);
        staminaIcon = toInt(cells, ref column);
    }
}

public class RaceStatusTable : Table<RaceStatusRow>
{
    /// <summary>
    /// Both values must match; the first such row wins, and null means there is none.
    /// </summary>
    public RaceStatusRow? findRaceStatusRows(int trackStatus, int skyStatus) =>
        rows.FirstOrDefault(row => row.trackStatus == trackStatus && row.skyStatus == skyStatus);
}
