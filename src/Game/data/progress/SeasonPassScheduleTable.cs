namespace Fernhoof;

/// <summary>The days of a season.</summary>
public class SeasonPassScheduleRow : TableRow
{
    private DateTime m_startDate;
    private DateTime m_endDate;

    public int nameId { get; private set; }

    /// <summary>Midnight at which the last day begins.</summary>
    public long endTick => m_endDate.Ticks;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        m_startDate = toDate(cells, ref column, "start");
        m_endDate = toDate(cells, ref column, "date");
        nameId = toInt(cells, ref column);
    }

    public bool isInDate(DateTime date) => m_startDate <= date && date <= m_endDate;

    // A season without an end is never current, so a bad date harms nothing else.
    private DateTime toDate(List<string> cells, ref int column, string which)
    {
        string text = toString(cells, ref column, false);
        if (!DateTimeHelper.tryParseExact(text, "yyyy-MM-dd", out DateTime date) && Logx.isActive)
            Logx.error($"Failed SeasonPassSchedule {which} date");

        return date;
    }
}

public class SeasonPassScheduleTable : Table<SeasonPassScheduleRow>
{
    /// <summary>The season of today; 0 when there is none.</summary>
    public int findTodaySeasonId()
    {
        DateTime today = Clock.Current.Now.Date;
        return rows.FirstOrDefault(row => row.isInDate(today))?.id ?? 0;
    }
}
