namespace MurvexHelper;

/// <summary>The half of a screen that holds its interface.</summary>
public abstract class UIScene : Scene
{
    /// <summary>Lies over everything while the player waits for an answer.</summary>
    public SceneObject? m_wait;

    /// <summary>Stops all input while something runs by itself.</summary>
    public SceneObject? m_block;

    private static UIScene? s_instance;

    /// <summary>Nothing can be touched now, not even a box that opens.</summary>
    public bool isBlocked => m_block is { ActiveSelf: true } || m_wait is { ActiveSelf: true };

    /// <summary>The current one; null when its object is gone.</summary>
    public static UIScene? instance() => s_instance.OrNull();

    /// <summary>The current one, when it is a T.</summary>
    public static T? instance<T>()
        where T : class => instance() as T;

    public override void initialize()
    {
        forServices(service => service.initScene());
        setActiveBlock(false);
    }

    public void setActiveBlock(bool isBlock) => setActive(m_block, isBlock);

    public virtual void setActiveWait(bool isBlock, string message) => setActive(m_wait, isBlock);

    /// <summary>The back key, when no open window took it.</summary>
    public virtual void back()
    {
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            forServices(service => service.Dispose());
    }

    protected override void OnWake()
    {
        s_instance = this;
        forServices(service => service.initCanvas());
    }

    private void setActive(SceneObject? layer, bool isBlock)
    {
        if (!layer.IsAlive())
            return;

        layer.SetActive(isBlock);
        foreach (IBackKeyHandler handler in World.FindComponents<IBackKeyHandler>())
            handler.isBlock = isBlock;
    }

    private void forServices(Action<IUISceneService> action)
    {
        foreach (IUISceneService service in World.FindComponents<IUISceneService>(includeInactive: true))
            action(service);
    }
}
