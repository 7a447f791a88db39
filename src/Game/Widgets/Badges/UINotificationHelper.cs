namespace Fernhoof.Widgets;

/// <summary>Knows the badges of all open screens by what they tell.</summary>
public class UINotificationHelper : MonoSingleton<UINotificationHelper>
{
    private readonly Dictionary<int, UINotificationData> m_notifications = [];

    public void add(UINotification noti)
    {
        if (Logx.isActive)
            Logx.trace("--------------------> add Notification {0}", noti.Owner.Path);
        foreach (eNotification type in noti.m_types)
            find((int)type).add(noti);
    }

    public void remove(UINotification noti)
    {
        if (Logx.isActive)
            Logx.trace("--------------------> remove Notification {0}", noti.Owner.Path);
        foreach (eNotification type in noti.m_types)
            find((int)type).remove(noti);
    }

    /// <summary>Shows or hides the markers of a kind without looking.</summary>
    public void setActive(int type, bool isActive) => find(type).setActive(isActive);

    public IEnumerator<UINotification> getEnumerator(int type) => find(type).getEnumerator();

    public void refresh(int type) => refresh([type]);

    /// <summary>Lets the badges that can be seen look anew, each once.</summary>
    public void refresh(IEnumerable<int> types)
    {
        // First all of them: looking may open and close screens, and badges come and go with these.
        HashSet<UINotification> badges = [];
        foreach (int type in types)
        {
            for (var known = getEnumerator(type); known.MoveNext();)
                badges.Add(known.Current);
        }

        foreach (UINotification noti in badges)
        {
            if (noti.IsAlive() && noti.Owner.ActiveInHierarchy)
                noti.refresh();
        }
    }

    public void refreshAll() => refresh([.. m_notifications.Keys]);

    public virtual void Dispose() => m_notifications.Clear();

    private UINotificationData find(int type)
    {
        if (!m_notifications.TryGetValue(type, out UINotificationData? known))
            m_notifications[type] = known = new UINotificationData();
        return known;
    }
}

/// <summary>The game's own.</summary>
public class UIGameNotificationHelper : UINotificationHelper
{
    public static UIGameNotificationHelper getInstance() => getInstance<UIGameNotificationHelper>();
}
