using System.Collections;

namespace Fernhoof.Widgets;

/// <summary>A part of the interface that comes and goes: it may move in and out, and block all touches meanwhile.</summary>
public abstract class UIWidget : UIItemStatus
{
    /// <summary>Swallows every touch while it is shown; lies over the whole screen.</summary>
    public SceneObject? m_block;

    private StateAnimator? m_animator;
    private Action? m_destroyCallback;
    private bool m_isBlocking;

    /// <summary>Values of the animator's "motion".</summary>
    public enum eMotion
    {
        Idle,
        Open,
        Close,
        FoldOut,
        FoldIn,
    }

    /// <summary>Tells widgets of one kind apart.</summary>
    public string alias { get; set; } = "";

    public AnimationStatus animationStatus { get; } = new();

    protected bool isAnimator => m_animator is { Enabled: true };

    public virtual void initialize(UIWidgetData data)
    {
        m_destroyCallback = data.destroyCallback;
        m_animator = GetComponent<StateAnimator>();
    }

    public virtual void open() => Owner.SetActive(true);

    public virtual void onClose()
    {
    }

    /// <summary>Closes after some seconds of game time; until then nothing can be touched.</summary>
    public void onClose(float delay)
    {
        if (delay > 0f)
            StartRoutine(coClose(delay));
        else
            onClose();
    }

    /// <summary>Shows the present state of what it is about. What the player has chosen in it stays, such as a tab.</summary>
    public virtual void refresh()
    {
    }

    /// <summary>The opening motion has ended.</summary>
    public virtual void onAnimationOpenEndEvent()
    {
    }

    /// <summary>Within the opening motion: the content may appear.</summary>
    public virtual void onAnimationActiveContentEvent()
    {
    }

    /// <summary>The closing motion has ended.</summary>
    public virtual void onAnimationCloseEndEvent()
    {
    }

    /// <summary>Stops touches and the back key, or lets them through again.</summary>
    public void setActiveBlock(bool isBlock)
    {
        m_isBlocking = isBlock;
        if (m_block.IsAlive())
            m_block.SetActive(isBlock);
        if (!AndroidBackButton.isNullInstance())
            AndroidBackButton.instance.isBlock = isBlock;
    }

    public void setMotion(int motion) => m_animator?.SetInteger("motion", motion);

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        releaseBlock();
        Action? callback = m_destroyCallback;
        m_destroyCallback = null;
        callback?.Invoke();
        Owner.Destroy();
    }

    /// <summary>Whatever would have ended the block ends with the widget, and must not find it blocked when it is back.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        releaseBlock();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        releaseBlock();
    }

    /// <summary>
    /// Begins a motion. False when its end will not be told: there is no such motion, or nobody sees the widget now.
    /// </summary>
    protected bool playMotion(eMotion motion)
    {
        if (!isAnimator)
            return false;

        setMotion((int)motion);
        return m_animator!.IsPlaying && Owner.ActiveInHierarchy;
    }

    private void releaseBlock()
    {
        if (m_isBlocking)
            setActiveBlock(false);
    }

    private IEnumerator coClose(float delay)
    {
        setActiveBlock(true);
        try
        {
            yield return Wait.Seconds(delay);
        }
        finally
        {
            setActiveBlock(false);
        }

        onClose();
    }

    /// <summary>Which of a widget's changes are shown as motions.</summary>
    public sealed class AnimationStatus
    {
        public bool enableOpen { get; set; } = true;
        public bool enableClose { get; set; } = true;
        public bool enableResume { get; set; } = true;
    }
}
