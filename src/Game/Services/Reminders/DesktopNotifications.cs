using Engine.Hosting;

namespace Fernhoof.Services;

/// <summary>Notes of the desktop, shown while the game runs minimised. They end with the program.</summary>
public sealed class DesktopNotifications : INotifications, IDisposable
{
    // The world stands still meanwhile, so these count by themselves.
    private readonly List<Timer> m_timers = [];

    public void schedule(int id, int delaySeconds, string message) => m_timers.Add(new Timer(
        _ => Desktop.Notify(AppInfo.Name, message), null, TimeSpan.FromSeconds(delaySeconds), Timeout.InfiniteTimeSpan));

    public void cancelAll()
    {
        m_timers.ForEach(timer => timer.Dispose());
        m_timers.Clear();
    }

    /// <summary>Whoever wants no notes tells his desktop, not each program.</summary>
    public bool hasPermission(string permission) => true;

    public void requestPermission(string permission)
    {
    }

    public void Dispose() => cancelAll();
}
