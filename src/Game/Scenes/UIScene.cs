namespace MurvexHelper;

/// <summary>The half of a screen that holds its interface.</summary>
public abstract class UIScene : Scene
{
    /// <summary>Lies over everything while the player waits for an answer.</summary>
    public SceneObject? m_wait;

    /// <summary>Stops all input while something runs by itself.</summary>
    public SceneObject? m_block;

    // Each service answers within seconds. Who waits for longer has forgotten it.
    private const float LongestWait = 60f;

    private static UIScene? s_instance;

    private Hold? m_waitHold;
    private Hold? m_blockHold;

    /// <summary>It has opened, and knows, what it shows. Until then the loading screen stays.</summary>
    public virtual bool isReady => true;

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

    /// <summary>Stops all input until it is freed, or until its owner is switched off or destroyed. Without an owner it is freed.</summary>
    public void coverWithBlock(Component? owner)
    {
        setActiveBlock(owner is not null);
        m_blockHold = hold(owner, float.PositiveInfinity);
    }

    /// <summary>Stops all input for some seconds: a click meant for what has just gone must not hit what comes into view.</summary>
    public void rest(float seconds)
    {
        // Who holds it already also lets it go.
        if (isBlocked)
            return;

        coverWithBlock(this);
        Hold? hold = m_blockHold;
        After(seconds, () =>
        {
            // Something else may stop it by now.
            if (m_blockHold == hold)
                coverWithBlock(null);
        });
    }

    /// <summary>The same with the layer that shows a text, and for a minute at most.</summary>
    public void coverWithWait(Component? owner, string message)
    {
        setActiveWait(owner is not null, message);
        m_waitHold = hold(owner, LongestWait);
    }

    public override void update()
    {
        base.update();
        if (isLeft(m_blockHold))
            coverWithBlock(null);
        if (isLeft(m_waitHold))
            coverWithWait(null, "");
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

    private Hold? hold(Component? owner, float longest) => owner is null ? null : new Hold(owner, World.Time.UnscaledElapsed + longest);

    private bool isLeft(Hold? hold)
    {
        if (hold is null)
            return false;
        if (!hold.Owner.IsAlive() || !hold.Owner.IsActiveAndEnabled)
            return true;
        if (World.Time.UnscaledElapsed < hold.Until)
            return false;

        Log.Warning($"{hold.Owner} made the player wait and forgot him.");
        return true;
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

    private sealed record Hold(Component Owner, double Until);
}
