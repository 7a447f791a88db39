namespace Fernhoof.Widgets;

/// <summary>Counts down to a moment, in a text, once a second.</summary>
public class UICoolTime : Component
{
    public Label m_coolTimeText = null!;

    private long m_coolTime;
    private bool m_isRunning;
    private Action? m_endCallback;
    private Action<int>? m_updateCallback;
    private Func<int, int, int, string>? m_formatter;

    /// <summary>A moment that has passed leaves the text empty, and nobody is told.</summary>
    /// <param name="coolTime">The end, in ticks.</param>
    /// <param name="endCallback">A second after 0 was shown.</param>
    /// <param name="updateCallback">Gets the seconds that are left.</param>
    /// <param name="formatter">Makes the text of hours, minutes and seconds.</param>
    public void start(long coolTime, Action? endCallback = null, Action<int>? updateCallback = null, Func<int, int, int, string>? formatter = null)
    {
        stop();
        m_coolTime = coolTime;
        m_endCallback = endCallback;
        m_updateCallback = updateCallback;
        m_formatter = formatter;
        m_isRunning = TimeHelper.isCoolTime(coolTime);
        run();
    }

    /// <inheritdoc cref="start(long, Action, Action{int}, Func{int, int, int, string})"/>
    public void start(DateTime coolTimeDate, Action? endCallback = null, Action<int>? updateCallback = null, Func<int, int, int, string>? formatter = null) =>
        start(coolTimeDate.Ticks, endCallback, updateCallback, formatter);

    public void stop() => StopAllRoutines();

    public void setCoolTimeText(string text) => m_coolTimeText.Text = text;

    public virtual void setCoolTimeText(int second)
    {
        TimeHelper.secondToTime(second, out int h, out int m, out int s);
        setCoolTimeText(m_formatter?.Invoke(h, m, s) ?? StringHelper.toCoolTime(h, m, s));
    }

    /// <summary>Shown again, it goes on from where the clock is now, and tells of an end that came meanwhile.</summary>
    protected override void OnEnabled()
    {
        stop();
        run();
    }

    private void run()
    {
        if (m_isRunning)
            StartRoutine(CoroutineHelper.coUpdateCoolTime(new DateTime(m_coolTime), update));
        else
            setCoolTimeText("");
    }

    private void update(bool isEnd, int second)
    {
        setCoolTimeText(second);
        m_updateCallback?.Invoke(second);
        if (!isEnd)
            return;

        m_isRunning = false;
        m_endCallback?.Invoke();
    }
}
