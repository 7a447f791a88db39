namespace Fernhoof;

/// <summary>Knows the badges of all open screens by what they tell.</summary>
public class UINotificationHelper : MonoSingleton<UINotificationHelper>
{
    private readonly Dictionary<int, List<UINotification>> m_notifications = [];

    public void add(UINotification noti)
    {
        foreach (eNotification type in noti.m_types)
        {
            List<UINotification> known = find((int)type);
            if (!known.Contains(noti))
                known.Add(noti);
        }
    }

    public void remove(UINotification noti)
    {
        foreach (eNotification type in noti.m_types)
            find((int)type).Remove(noti);
    }

    /// <summary>Shows or hides the markers of a kind without looking.</summary>
    public void setActive(int type, bool isActive)
    {
        foreach (UINotification noti in find(type))
            noti.setActive(isActive);
    }

    public IEnumerator<UINotification> getEnumerator(int type) => find(type).GetEnumerator();

    public void refresh(int type) => refresh([type]);

    /// <summary>Lets the badges that can be seen look anew, each once.</summary>
    public void refresh(IEnumerable<int> types)
    {
        foreach (UINotification noti in types.SelectMany(find).Distinct().ToArray())
        {
            if (noti.IsAlive() && noti.Owner.ActiveInHierarchy)
                noti.refresh();
        }
    }

    public virtual void Dispose() => m_notifications.Clear();

    private List<UINotification> find(int type)
    {
        if (!m_notifications.TryGetValue(type, out List<UINotification>? known))
            m_notifications[type] = known = [];
        return known;
    }
}

/// <summary>The game's own.</summary>
public class UIGameNotificationHelper : UINotificationHelper
{
    public static UIGameNotificationHelper getInstance() => getInstance<UIGameNotificationHelper>();
}
