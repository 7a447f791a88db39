namespace Fernhoof.Widgets;

/// <summary>The badges that tell one thing.</summary>
public sealed class UINotificationData
{
    private readonly List<UINotification> m_notification = [];

    public void add(UINotification noti)
    {
        if (!m_notification.Contains(noti))
            m_notification.Add(noti);
    }

    public void remove(UINotification noti) => m_notification.Remove(noti);

    public IEnumerator<UINotification> getEnumerator() => m_notification.GetEnumerator();

    /// <summary>Shows or hides their markers without looking.</summary>
    public void setActive(bool isActive) => m_notification.ForEach(noti => noti.setActive(isActive));
}
