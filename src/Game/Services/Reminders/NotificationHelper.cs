namespace Fernhoof.Services;

/// <summary>Reminds the player of the game while it is out of sight; takes the reminders back when he returns.</summary>
public class NotificationHelper : MonoSingleton<NotificationHelper>
{
    /// <summary>Tests may put another one here.</summary>
    public INotifications service { get; set; } = new DesktopNotifications();

    public virtual void initialize() => cancelNotifications();

    public void setNotification(int id, int delay, string msg)
    {
        if (Logx.isActive)
            Logx.trace("setNotification id {0}, remainTime {1}, message {2}", id, delay, msg);
        service.schedule(id, delay, msg);
    }

    /// <summary>Schedules all reminders of the moment.</summary>
    public virtual void setNotifications()
    {
        if (DebugSettings.instance.isDebug)
            setTestNotification();
    }

    public void setTestNotification()
    {
        setNotification(100, 10, "test notification 1");
        setNotification(101, 30, "test notification 2");
    }

    /// <summary>Whole seconds until the clock shows this time next.</summary>
    public static int getRemainTime(int hour, int minute)
    {
        DateTime now = Clock.Current.Now;
        DateTime next = now.Date.AddHours(hour).AddMinutes(minute);
        if (next <= now)
            next = next.AddDays(1);
        if (Logx.isActive)
            Logx.trace("setNotification remainTime {0}, notiDate {1}", (int)(next - now).TotalSeconds, next);
        return (int)(next - now).TotalSeconds;
    }

    public void cancelNotifications() => service.cancelAll();

    protected override void OnApplicationPause(bool paused)
    {
        if (paused)
            setNotifications();
        else
            cancelNotifications();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        cancelNotifications();
    }
}
