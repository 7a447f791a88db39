namespace MurvexHelper;

/// <summary>
/// Moves saved times, which are ticks of the local clock, to where they mean the same now: the player has travelled, summer
/// time has begun or ended, or a clock that was far ahead has been corrected. Waits are neither longer nor shorter for it.
/// </summary>
public readonly record struct TimeShift
{
    private readonly long m_ticks;
    private readonly int m_days;

    /// <summary>From the moment when the times were saved to the present one of the clock.</summary>
    public TimeShift(DateTimeOffset savedAt, DateTimeOffset now)
    {
        bool isCorrected = savedAt - now > Clock.LongestDoubt;
        m_ticks = isCorrected ? now.DateTime.Ticks - savedAt.DateTime.Ticks : (now.Offset - savedAt.Offset).Ticks;
        m_days = isCorrected ? (now.Date - savedAt.Date).Days : 0;
    }

    /// <summary>Nothing has to move.</summary>
    public bool isNone => m_ticks == 0 && m_days == 0;

    /// <summary>The end of a timer; 0 stays what it means, none.</summary>
    public long moveTimer(long tick) => tick == 0 ? 0 : Math.Clamp(tick + m_ticks, 1, DateTime.MaxValue.Ticks);

    /// <summary>
    /// A moment of the past of which only the date counts. It never comes to lie after today: what was done today, before a
    /// flight to the west, can't be done again for yesterday.
    /// </summary>
    public long moveDay(long tick) => tick == 0
        ? 0
        : Math.Min(Math.Max(tick + m_days * TimeSpan.TicksPerDay, 1), Clock.Current.Now.Date.Ticks + tick % TimeSpan.TicksPerDay);
}
