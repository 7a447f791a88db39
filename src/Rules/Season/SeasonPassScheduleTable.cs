namespace Fernhoof;

/// <summary>The days of a season.</summary>
public class SeasonPassScheduleRow : TableRow
{
    private const string DateFormat = "yyyy-MM-dd";

    private DateTime m_startDate;
    private DateTime m_endDate;

    public int nameId { get; private set; }

    /// <summary>Midnight at which the last day begins.</summary>
    public long endTick => m_endDate.Ticks;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        m_startDate = toDate(cells, ref column, DateFormat);
        m_endDate = toDate(cells, ref column, DateFormat);
        nameId = toInt(cells, ref column);
    }

    public bool isInDate(DateTime date) => m_startDate <= date && date <= m_endDate;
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
