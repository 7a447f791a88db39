namespace MurvexHelper;

/// <summary>
/// Frame times, timers against the clock that players cannot turn back, and the counted pause. A timer is the tick
/// count of the moment when it ends (<see cref="DateTime.Ticks"/>); 0 means none.
/// </summary>
public static class TimeHelper
{
    private const int SecondsInMinute = 60;
    private const int SecondsInHour = 3600;
    private const int SecondsInDay = 86400;

    // Pauses belong to the world that they stopped: a new one starts without them.
    private static FrameTime? m_pausedFrame;
    private static float m_oldTimeScale = -1f;
    private static int m_pauseReferenceCount;

    public static float time => (float)getFrame().Elapsed;

    public static float deltaTime => getFrame().Delta;

    public static float smoothDeltaTime => getFrame().SmoothDelta;

    public static float fixedDeltaTime => getFrame().FixedDelta;

    public static float unscaledDeltaTime => getFrame().UnscaledDelta;

    public static float timeScale => getFrame().Scale;

    /// <summary>Whether the timer is still running; at its very end it is.</summary>
    public static bool isCoolTime(long tick) => tick != 0 && isCoolTime(toDate(tick));

    /// <inheritdoc cref="isCoolTime(long)"/>
    public static bool isCoolTime(string date) => DateTimeHelper.tryParse(date, out DateTime end) && isCoolTime(end);

    /// <inheritdoc cref="isCoolTime(long)"/>
    public static bool isCoolTime(DateTime date) => Clock.Current.Now <= date;

    /// <summary>The timer that ends in so many seconds.</summary>
    public static long getCoolTime(int second)
    {
        assertPositive("Invalid second {0}", second);
        return Clock.Current.Now.AddSeconds(second).Ticks;
    }

    public static int timeToSecond(int h, int m, int s) => h * SecondsInHour + m * SecondsInMinute + s;

    /// <summary>Hours go on beyond 24.</summary>
    public static void secondToTime(int totalSecond, out int h, out int m, out int s)
    {
        totalSecond = assertPositive("Invalid second {0}", totalSecond);
        h = totalSecond / SecondsInHour;
        m = totalSecond % SecondsInHour / SecondsInMinute;
        s = totalSecond % SecondsInMinute;
    }

    public static void secondToTime(int totalSecond, out int d, out int h, out int m, out int s)
    {
        totalSecond = assertPositive("Invalid second {0}", totalSecond);
        d = totalSecond / SecondsInDay;
        secondToTime(totalSecond % SecondsInDay, out h, out m, out s);
    }

    public static int hourToSecond(int hour) => assertPositive("Invalid hour {0}", hour) * SecondsInHour;

    public static int secondToDay(int second) => assertPositive("Invalid second {0}", second) / SecondsInDay;

    public static int secondToHour(int second) => assertPositive("Invalid second {0}", second) / SecondsInHour;

    public static int secondToMinute(int second) => assertPositive("Invalid second {0}", second) / SecondsInMinute;

    public static int minuteToHour(int minute) => assertPositive("Invalid minute {0}", minute) / 60;

    /// <summary>Whole seconds since the date; negative before it.</summary>
    public static long getSecondUntilNow(DateTime dateTime) => (long)(Clock.Current.Now - dateTime).TotalSeconds;

    /// <inheritdoc cref="getSecondUntilNow(DateTime)"/>
    public static long getSecondUntilNow(long tick)
    {
        if (Logx.isActive)
            Logx.assert(tick > 0, "Invalid tick {0}", tick);
        return getSecondUntilNow(toDate(tick));
    }

    /// <summary>0 for a text that is no date.</summary>
    public static long getSecondUntilNow(string date)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(date), "date is null or empty");
        return DateTimeHelper.tryParse(date, out DateTime past) ? getSecondUntilNow(past) : 0;
    }

    /// <summary>Whole seconds until the timer ends; negative after it.</summary>
    public static long getRemainSecond(long tick) => (long)(toDate(tick) - Clock.Current.Now).TotalSeconds;

    /// <summary>The scale before the first change is what <see cref="restoreTimeScale"/> brings back.</summary>
    public static void setTimeScale(float timeScale)
    {
        FrameTime now = getFrame();
        if (m_oldTimeScale < 0f)
            m_oldTimeScale = now.Scale;
        now.Scale = timeScale;
    }

    public static void restoreTimeScale()
    {
        FrameTime now = getFrame();
        if (m_oldTimeScale < 0f)
            return;

        now.Scale = m_oldTimeScale;
        m_oldTimeScale = -1f;
    }

    /// <summary>Stops game time until <see cref="resume"/> was called as often.</summary>
    public static void pause()
    {
        getFrame();
        if (m_pauseReferenceCount++ == 0)
            setTimeScale(0f);
    }

    public static void resume()
    {
        getFrame();
        m_pauseReferenceCount = Math.Max(m_pauseReferenceCount - 1, 0);
        if (m_pauseReferenceCount == 0)
            restoreTimeScale();
    }

    /// <summary>Pauses or resumes for somebody who may be asked twice.</summary>
    /// <param name="isHeld">Whether he holds the time already.</param>
    /// <param name="isPaused">Whether he wants to.</param>
    public static void hold(ref bool isHeld, bool isPaused)
    {
        if (isHeld == isPaused)
            return;

        isHeld = isPaused;
        if (isPaused)
            pause();
        else
            resume();
    }

    /// <summary>Forgets all pauses but leaves time standing: the next <see cref="resume"/> starts it again.</summary>
    public static void clearPauseReferenceCount() => m_pauseReferenceCount = 0;

    /// <summary>The nearest date for a tick count that is none.</summary>
    internal static DateTime toDate(long tick) => new(Math.Clamp(tick, 0, DateTime.MaxValue.Ticks));

    private static FrameTime getFrame()
    {
        FrameTime frame = World.Current.Time;
        if (!ReferenceEquals(frame, m_pausedFrame))
        {
            m_pausedFrame = frame;
            m_oldTimeScale = -1f;
            m_pauseReferenceCount = 0;
        }

        return frame;
    }

    private static int assertPositive(string text, int value)
    {
        if (Logx.isActive)
            Logx.assert(value >= 0, text, value);
        return Math.Max(value, 0);
    }
}
