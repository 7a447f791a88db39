/*
 * Holds the limits and times of the follow event, of which getHorseEventTypeRow reads row 1.
 */
namespace Fernhoof.Care;

public class HorseFollowEventRow : HorseEventTypeRow
{
    public int eventTime { get; private set; }
    public int consecutiveTimes { get; private set; }
    public int dailyTimes { get; private set; }
    public int accelerationTime { get; private set; }
    public int accelerationValue { get; private set; }
    public int accelerationCoolTime { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        // The base reads the common columns first. The assignments below must keep the order of
        // the cells, since each call moves the column index on by what it has read.
        base.parse(cells, ref column);

        eventTime = toInt(cells, ref column);
        consecutiveTimes = toInt(cells, ref column);
        dailyTimes = toInt(cells, ref column);
        accelerationTime = toInt(cells, ref column);
        accelerationValue = toInt(cells, ref column);
        accelerationCoolTime = toInt(cells, ref column);
    }
}

public class HorseFollowEventTable : Table<HorseFollowEventRow>;
