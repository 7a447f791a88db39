using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>Moves and turns softly at the same time. It has arrived when either is done; the other goes on.</summary>
public class SmoothRotationMove : LinearMove
{
    private Component? m_owner;
    private Routine? m_coSmoothMove;
    private Routine? m_coRotation;

    public Quaternion startRotation { get; set; } = Quaternion.Identity;

    public Quaternion destRotation { get; set; } = Quaternion.Identity;

    public float smoothMoveTime { get; set; } = 1f;

    /// <summary>How fast it turns: more is faster.</summary>
    public float smoothRotationTime { get; set; } = 1f;

    public override void stop()
    {
        base.stop();
        m_coSmoothMove?.Stop();
        m_coRotation?.Stop();
    }

    protected override void start(Component owner)
    {
        m_owner = owner;
        base.start(owner);
    }

    protected override IEnumerator coMove()
    {
        m_coSmoothMove = m_owner!.StartRoutine(coSmoothDampMove(startPosition, destPosition, smoothMoveTime, moveObject, null));
        m_coRotation = m_owner.StartRoutine(coSlerpRotation(startRotation, destRotation, smoothRotationTime, moveObject, null));
        yield return Wait.While(() => m_coSmoothMove.IsRunning && m_coRotation.IsRunning);
        arriveCallback?.Invoke();
    }
}
