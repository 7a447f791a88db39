namespace MurvexHelper;

/// <summary>
/// A service that is a component. The first one to wake is <see cref="instance"/>; none is ever made on demand, so
/// each must stand in the first scene. A later copy stays inert, unless the first one is gone by then.
/// </summary>
public abstract class MonoSingleton<T> : Component
    where T : MonoSingleton<T>
{
    public bool m_isDontDestroyOnLoad = true;

    private static bool m_isDestroyed;
    private static T? m_instance;

    /// <summary>
    /// The registered service. Null before any woke: ask <see cref="isNullInstance"/> where it may be absent.
    /// </summary>
    public static T instance
    {
        get
        {
            if (m_instance is null && Logx.isActive)
                Logx.error("m_instance is null");
            return m_instance!;
        }
    }

    /// <summary>The service as the game's own subclass.</summary>
    public static U getInstance<U>()
        where U : class => (instance as U)!;

    /// <summary>Whether any instance was ever destroyed; it never goes back.</summary>
    public static bool isDestroyed() => m_isDestroyed;

    public static bool isNullInstance() => !m_instance.IsAlive();

    protected override void OnWake()
    {
        if (!isNullInstance())
            return;

        m_instance = (T)this;
        if (m_isDontDestroyOnLoad)
            World.KeepOnSceneChange(Owner);
    }

    protected override void OnDestroyed() => m_isDestroyed = true;

    protected override void OnApplicationQuit() => m_isDestroyed = true;
}
