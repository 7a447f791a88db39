using System.Numerics;
using Engine.Behaviour;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>
/// Walks to the target, bending into the turn at first. A walk that takes too long ends where the horse is, so that no
/// horse tries for ever.
/// </summary>
public abstract class HorseWalkTask : HorseTask
{
    private const float LongestWalk = 20f;

    // Seconds for which the sound of a walk lasts.
    private const float FourSteps = 1.16f;
    private const float FirstLook = 0.15f;

    // Metres a second up to which a horse walks, and then trots.
    private const float FastestWalk = 1.9f;
    private const float FastestTrot = 3.8f;

    // Seconds without a step after which it stands, for another is in its way.
    private const float ShortHalt = 0.3f;

    private float m_halt;
    private float m_waitBug;
    private float m_stepWait;
    private bool m_isArrived;
    private Vector3 m_dirTarget;
    private Vector3 m_oldForward;
    private HorseDirection m_horseDirection;
    private double m_startTime;
    private bool m_isDirected;
    private bool m_isDirectedFirst;

    public enum HorseDirection
    {
        None,
        Front,
        Left,
        Right,
    }

    public SharedValue<Vector3> target { get; init; } = new();

    /// <summary>Seconds after which the horse shows which way it turns.</summary>
    public SharedValue<float> waitTime { get; init; } = new(1f);

    /// <summary>Metres a second.</summary>
    public float speed { get; init; } = 2f;

    public eHorseAnimation eAnimaitionFront { get; init; } = eHorseAnimation.FastWalk;
    public eHorseAnimation eAnimaitionLeft { get; init; } = eHorseAnimation.LeftWalk;
    public eHorseAnimation eAnimaitionRight { get; init; } = eHorseAnimation.RightWalk;

    protected override void OnStart()
    {
        m_startTime = Tree.Time.Elapsed;
        m_waitBug = m_halt = 0f;
        m_isArrived = false;
        m_isDirected = m_isDirectedFirst = false;
        m_dirTarget = Vector3.Zero;
        m_oldForward = horse.Transform.Forward;
        m_horseDirection = HorseDirection.Front;
        aiPath.MaxSpeed = speed;
        horse.m_patrol.cbArrived = () => m_isArrived = true;
        horse.m_patrol.setTarget(target.Value);
        playGait();
    }

    protected override BehaviourStatus OnTick()
    {
        Vector3 forward = horse.Transform.Forward;
        if (isNearEnough())
            m_isArrived = true;
        chooseDirection(forward);

        m_waitBug += Tree.Time.Delta;
        if (m_isArrived || m_waitBug >= LongestWalk)
        {
            bool isArrived = m_isArrived;
            aiPath.Stop();
            if (isArrived)
                onArrived();
            return BehaviourStatus.Success;
        }

        if (HorseAngles.isFacing(forward, m_dirTarget))
            m_horseDirection = HorseDirection.Front;
        playGait();
        soundSteps();
        return BehaviourStatus.Running;
    }

    protected override void OnEnd()
    {
        horse.m_patrol.cbArrived = null;
        aiPath.Stop();
        target.Value = Vector3.Zero;
    }

    protected virtual bool isNearEnough() => false;

    protected virtual void onArrived()
    {
    }

    private void soundSteps()
    {
        m_stepWait -= Tree.Time.Delta;
        if (m_stepWait > 0f || aiPath.Speed < 0.3f)
            return;

        m_stepWait = FourSteps;
        GameSoundHelper.post(eSfxId.Horse_Walk, horse.Transform.Position);
    }

    private void chooseDirection(Vector3 forward)
    {
        double now = Tree.Time.Elapsed;
        if (!m_isDirectedFirst && now > m_startTime + FirstLook)
        {
            m_isDirectedFirst = true;
            m_oldForward = forward;
        }

        if (m_isDirected || now <= m_startTime + waitTime.Value)
            return;

        m_isDirected = true;
        m_dirTarget = HorseAngles.direction(horse.Transform.Position, target.Value);
        m_horseDirection = HorseAngles.isFacing(forward, m_dirTarget)
            ? HorseDirection.Front
            : HorseAngles.AngleDir(m_oldForward, forward, Vector3.UnitY) switch
            {
                > 0 => HorseDirection.Right,
                < 0 => HorseDirection.Left,
                _ => HorseDirection.Front,
            };
    }

    /// <summary>A horse that wants to run walks off, trots, and then runs; and it comes to a halt in the same way.</summary>
    private void playGait()
    {
        m_halt = MathF.Abs(aiPath.Speed) < 0.1f && MathF.Abs(aiPath.Turning) < 5f ? m_halt + Tree.Time.Delta : 0f;
        if (m_halt > ShortHalt)
            playAnimation(eHorseAnimation.Idle);
        else if (speed > FastestWalk && aiPath.Speed <= FastestWalk)
            playAnimation(eHorseAnimation.FastWalk);
        else if (speed > FastestWalk && aiPath.Speed <= FastestTrot)
            horse.setAnimation("Trot", false);
        else
            playAnimation(m_horseDirection switch
            {
                HorseDirection.Left => eAnimaitionLeft,
                HorseDirection.Right => eAnimaitionRight,
                _ => eAnimaitionFront,
            });
    }
}
