/*
 * Reads the jockeys of the races from a table, each with a price and a set of stats, and finds
 * those that belong to one race.
 */
using Fernhoof.Horses;

namespace Fernhoof.Races;

public class JockeyRow : TableRow
{
    public string name { get; private set; } = "";
    public int iconId { get; private set; }

    /// <summary>The race that the jockey rides in.</summary>
    public int raceId { get; private set; }

    public eCurrency currencyType { get; private set; }
    public int currencyValue { get; private set; }

    public RaceHorseStat stat { get; } = new();

    /// <summary>
    /// Cells are read by position through the shared column, so these lines must keep the order of
    /// the table's columns.
    /// </summary>
    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        name = toString(cells, ref column, false);
        iconId = toInt(cells, ref column);
        raceId = toInt(cells, ref column);
        currencyType = toEnum<eCurrency>(cells, ref column);
        currencyValue = toInt(cells, ref column);
        // Gallop comes before acceleration here. Endurance and balance are not read and keep the
        // values of a new RaceHorseStat.
        stat.speed = toFloat(cells, ref column);
        stat.gallop = toFloat(cells, ref column);
        stat.acceleration = toFloat(cells, ref column);
    }
}

public class JockeyTable : Table<JockeyRow>
{
    /// <summary>
    /// Builds a new list in table order on each call; it is empty when no jockey rides in the race.
    /// </summary>
    public List<JockeyRow> findJockeyRows(int raceId) => [.. rows.Where(row => row.raceId == raceId)];
}
