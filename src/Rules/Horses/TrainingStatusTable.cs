/*
 * Reads the training limits per horse grade and offers them as a RaceHorseStat, so that they can
 * be handled like the stats of a horse.
 */
namespace Fernhoof.Horses;

/// <summary>The most that training can add to each stat of a grade.</summary>
public class TrainingStatusRow : TableRow
{
    /// <summary>An eHorseGrade value.</summary>
    public int grade { get; private set; }

    public int speed_Max { get; private set; }
    public int accel_Max { get; private set; }
    public int gallop_Max { get; private set; }
    public int endurance_Max { get; private set; }
    public int balance_Max { get; private set; }

    /// <summary>
    /// The constructor takes gallop before acceleration, while the columns have them the other way
    /// round. Condition 0 and position One only fill the remaining parameters.
    /// </summary>
    public RaceHorseStat maxima =>
        new(speed_Max, gallop_Max, accel_Max, endurance_Max, balance_Max, 0, ePreferencePosition.One);

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Each toInt takes the column by reference, so these lines must keep the order of the
        // cells.
        grade = toInt(cells, ref column);
        speed_Max = toInt(cells, ref column);
        accel_Max = toInt(cells, ref column);
        gallop_Max = toInt(cells, ref column);
        endurance_Max = toInt(cells, ref column);
        balance_Max = toInt(cells, ref column);
    }
}

public class TrainingStatusTable : Table<TrainingStatusRow>
{
    /// <summary>
    /// The first row of a grade wins; a grade without a row gives null.
    /// </summary>
    public TrainingStatusRow? findTrainingStatusRow(int grade) => rows.FirstOrDefault(row => row.grade == grade);
}
