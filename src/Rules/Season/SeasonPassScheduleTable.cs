namespace Fernhoof.Season;

/// <summary>The days of a season.</summary>
public class SeasonPassScheduleRow : TableRow
{
    private const string DateFormat = "yyyy-MM-dd";

    private DateTime m_startDate;
    private DateTime m_endDate;

    public int nameId { get; private set; }

    /// <summary>Midnight at which the first day begins.</summary>
    public DateTime startDate => m_startDate;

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

    /// <summary>The same season, years later.</summary>
    public SeasonPassScheduleRow repeat(int id, int years)
    {
        var later = (SeasonPassScheduleRow)copy(id);
        later.m_startDate = m_startDate.AddYears(years);
        later.m_endDate = m_endDate.AddYears(years);
        return later;
    }
}

/// <summary>Seasons never run out: after the newest row all of them come again, with ids that count on.</summary>
public class SeasonPassScheduleTable : Table<SeasonPassScheduleRow>
{
    private DateTime m_firstDay;

    /// <summary>That the rows cover, begun ones counted as whole; 0 when there are no seasons.</summary>
    public int years { get; private set; }

    /// <summary>The season of today; 0 when there is none.</summary>
    public int findTodaySeasonId()
    {
        DateTime today = Clock.Current.Now.Date;
        int rounds = years == 0 || today < m_firstDay ? 0 : wholeYears(m_firstDay, today) / years;
        DateTime day = today.AddYears(-rounds * years);
        return rows.FirstOrDefault(row => row.isInDate(day)) is { } season ? season.id + (rounds * rowCount) : 0;
    }

    public override SeasonPassScheduleRow? getRow(int row)
    {
        if (row <= rowCount || rowCount == 0)
            return base.getRow(row);

        int rounds = (row - 1) / rowCount;
        if (m_firstDay.Year + ((rounds + 1L) * years) > DateTime.MaxValue.Year)
            return null;

        return base.getRow(row - (rounds * rowCount))?.repeat(row, rounds * years);
    }

    protected override void loadDone()
    {
        base.loadDone();

        SeasonPassScheduleRow[] seasons = [.. rows.Where(static row => row.startDate.Ticks < row.endTick && row.startDate != default)];
        if (seasons.Length == 0)
            return;

        m_firstDay = seasons.Min(static row => row.startDate);
        var end = new DateTime(seasons.Max(static row => row.endTick));
        years = wholeYears(m_firstDay, end.AddDays(-1)) + 1;
    }

    private static int wholeYears(DateTime from, DateTime to)
    {
        int years = to.Year - from.Year;
        return from.AddYears(years) > to ? years - 1 : years;
    }
}
