/*
 * Reads the part-time jobs from the table: their daily limit and what they pay.
 */
namespace Fernhoof.Jobs;

/// <summary>Work that a horse can do. The row id is the ePartTimeJobId value.</summary>
public class PartTimeJobRow : TableRow
{
    public int nameId { get; private set; }
    public int needLevel { get; private set; }
    /// <summary>
    /// With 3, a playCount of 0 to 2 leaves regular turns; after that one extra turn remains while
    /// showAdCount is 0, so 4 in all.
    /// </summary>
    public int dailyTimes { get; private set; }
    public int rewardExp { get; private set; }
    public int rewardGold { get; private set; }
    public int rewardGem { get; private set; }

    /// <summary>
    /// Cells are read by position, so these calls must keep the order of the columns.
    /// </summary>
    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        needLevel = toInt(cells, ref column);
        dailyTimes = toInt(cells, ref column);
        rewardExp = toInt(cells, ref column);
        rewardGold = toInt(cells, ref column);
        rewardGem = toInt(cells, ref column);
    }
}

public class PartTimeJobTable : Table<PartTimeJobRow>;
