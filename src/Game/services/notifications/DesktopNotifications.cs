using Engine.Hosting;

namespace Fernhoof;

/// <summary>Notes of the desktop, shown while the game runs minimised and after it has ended.</summary>
public sealed class DesktopNotifications : INotifications, IDisposable
{
    // The world stands still meanwhile, so these count by themselves.
    private readonly List<Timer> m_timers = [];
    private readonly List<Reminders.Note> m_notes = [];

    public void schedule(int id, int delaySeconds, string message)
    {
        TimeSpan delay = TimeSpan.FromSeconds(delaySeconds);
        m_notes.Add(new Reminders.Note { dueTicks = (TimeProvider.System.GetUtcNow() + delay).Ticks, message = message });
        m_timers.Add(new Timer(_ => Desktop.Notify(AppInfo.Name, message), null, delay, Timeout.InfiniteTimeSpan));
    }

    public void cancelAll()
    {
        m_timers.ForEach(timer => timer.Dispose());
        m_timers.Clear();
        m_notes.Clear();
        Reminders.forget();
    }

    public void stayBehind()
    {
        m_timers.ForEach(timer => timer.Dispose());
        m_timers.Clear();
        Reminders.keep(m_notes);
    }

    /// <summary>Whoever wants no notes tells his desktop, not each program.</summary>
    public bool hasPermission(string permission) => true;

    public void requestPermission(string permission)
    {
    }

    public void Dispose() => cancelAll();
}
