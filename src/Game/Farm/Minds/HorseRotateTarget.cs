/*
 * Fixes the wanted direction once in OnStart and starts a left or right walking clip, unless the
 * horse faces that way already. OnTick then turns the horse step by step through its path agent.
 * It ends with Success in each case: when the horse faces the target, when there is no direction
 * to turn to, when the agent cannot turn further, or after 20 seconds.
 */
using System.Numerics;
using Engine.Behaviour;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>Turns on the spot until the horse looks at the target.</summary>
public sealed class HorseRotateTarget : HorseTask
{
    private const float LongestTurn = 20f;
    private const float TurnSpeed = 45f;

    private Vector3 m_dirTarget;
    private float m_waitBug;

    public SharedValue<Vector3> target { get; init; } = new();

    /// <summary>Seconds to change over into the turn.</summary>
    public float fadeSpeed { get; init; } = 2f;

    protected override void OnStart()
    {
        m_waitBug = 0f;
        m_dirTarget = HorseAngles.direction(horse.Transform.Position, target.Value);
        if (m_dirTarget == Vector3.Zero || HorseAngles.isFacing(horse.Transform.Forward, m_dirTarget))
            return;

        bool isRight = HorseAngles.AngleDir(horse.Transform.Forward, m_dirTarget, Vector3.UnitY) > 0;
        horse.stopCoroutine();
        horse.crossFadeDuration(HorseAnimation.findClipName(isRight ? eHorseAnimation.RightWalk : eHorseAnimation.LeftWalk), fadeSpeed);
    }

    protected override BehaviourStatus OnTick()
    {
        Vector3 forward = horse.Transform.Forward;
        m_waitBug += Tree.Time.Delta;
        if (m_dirTarget == Vector3.Zero || HorseAngles.isFacing(forward, m_dirTarget) || m_waitBug >= LongestTurn)
            return BehaviourStatus.Success;

        // The sign picks the shorter way round: with frames of 0.02 s, an angle of 90 gives 0.9
        // degrees and one of 270 gives -0.9.
        float turn = TurnSpeed * Tree.Time.Delta * (HorseAngles.ContAngle(forward, m_dirTarget) <= 180f ? 1f : -1f);
        // Where another stands in the way it has turned far enough.
        return aiPath.Turn(turn) ? BehaviourStatus.Running : BehaviourStatus.Success;
    }
}
