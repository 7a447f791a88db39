namespace Fernhoof.Widgets;

/// <summary>A marker on a button that something waits there. It looks anew when it is shown, and when its kind is refreshed.</summary>
public class UINotification : Component
{
    public List<eNotification> m_types = [];
    public SceneObject m_icon = null!;

    public IEnumerable<eNotification> e_types => m_types;

    public virtual void refresh()
    {
    }

    public void setActive(bool isActive) => m_icon.SetActive(isActive);

    public bool isActive() => m_icon.ActiveSelf;

    protected override void OnStart()
    {
        if (UINotificationHelper.isNullInstance())
            return;

        UINotificationHelper.instance.add(this);
        refresh();
    }

    protected override void OnEnabled() => refresh();

    protected override void OnDestroyed()
    {
        if (!UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.remove(this);
    }
}
