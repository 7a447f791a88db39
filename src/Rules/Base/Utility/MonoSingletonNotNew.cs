namespace MurvexHelper;

/// <summary>
/// A service that is a component and always outlives scene changes. Once it is destroyed, or the game ends, nobody is
/// given it any more. The first one to wake counts; a later copy stays inert.
/// </summary>
public abstract class MonoSingletonNotNew<T> : Component
    where T : MonoSingletonNotNew<T>
{
    private static bool m_isDestroyed;
    private static T? m_instance;

    public static T? instance
    {
        get
        {
            if (!m_isDestroyed)
                return m_instance;

            if (Logx.isActive)
                Logx.warn("Already singleton destroyed " + typeof(T).Name);
            return null;
        }
    }

    protected override void OnWake()
    {
        if (m_instance.IsAlive())
            return;

        m_instance = (T)this;
        World.KeepOnSceneChange(Owner);
    }

    protected override void OnDestroyed()
    {
        // The end of an inert copy is nobody's loss.
        if (m_instance == this)
            m_isDestroyed = true;
    }

    protected override void OnApplicationQuit() => m_isDestroyed = true;
}
