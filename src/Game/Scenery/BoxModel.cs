using System.Collections;
using System.Numerics;

namespace Fernhoof.Scenery;

/// <summary>A chest that drops in, waits, and opens.</summary>
public partial class BoxModel : Model
{
    public Vector3 m_scale = Vector3.One;

    private Routine? m_coReOpen;

    /// <summary>The moves; clips have these names.</summary>
    public enum eBoxAnimation
    {
        Appear,
        Idle,
        Open,
        OpenIdle,
        ReOpen,
    }

    public Vector3 scaleSave => m_scale;

    public void resetScale() => Transform.LocalScale = m_scale;

    public void SetIdle() => StartRoutine(coIdle());

    /// <summary>Tells when the lid is up.</summary>
    public void startOpen(Action<eItemEvent, object?>? finishCallback) => StartRoutine(coOpen(finishCallback));

    /// <summary>Closes and opens once more; a second call begins anew.</summary>
    public void reOpen()
    {
        m_coReOpen?.Stop();
        m_coReOpen = StartRoutine(coReOpen());
    }

    protected override void OnDisabled() => play(eBoxAnimation.Appear);

    private IEnumerator coIdle()
    {
        yield return Wait.Seconds(0.01f);
        yield return play(eBoxAnimation.Appear);
        play(eBoxAnimation.Idle);
    }

    private IEnumerator coOpen(Action<eItemEvent, object?>? finishCallback)
    {
        yield return Wait.Seconds(0.01f);
        yield return play(eBoxAnimation.Appear);
        yield return play(eBoxAnimation.Idle);
        yield return play(eBoxAnimation.Open);
        finishCallback?.Invoke(eItemEvent.OpenDone, null);
        play(eBoxAnimation.OpenIdle);
    }

    private IEnumerator coReOpen()
    {
        yield return Wait.Seconds(0.01f);
        yield return play(eBoxAnimation.ReOpen);
        play(eBoxAnimation.OpenIdle);
    }

    /// <summary>Answers the wait until the clip is through.</summary>
    private IWaitable play(eBoxAnimation animation)
    {
        string clipName = animation.ToString();
        setAnimation(clipName, false);
        return Wait.Seconds(getAnimationLength(clipName));
    }
}
