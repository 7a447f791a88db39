namespace Fernhoof;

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
