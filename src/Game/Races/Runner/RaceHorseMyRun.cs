using System.Numerics;
using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>The player's run. At each mark the player may tap; a horse that is only watched taps for itself.</summary>
public class RaceHorseMyRun : RaceHorseRun
{
    /// <summary>Metres before a mark at which a watched horse sees the place of its tap.</summary>
    public const float DecisionDistance = 50f;

    // Metres a second aside, and seconds until the horse has gathered them.
    private const float SteerSpeed = 3f;
    private const float SteerTime = 0.35f;

    private const float ElbowRoom = 0.25f;

    // Metres to the end of the stalls.
    private const float GateLength = 12f;

    private Vector3 m_controlVector;
    private float m_steering;
    private bool m_isSpinReadyPosion;

    public RaceHorseMyRun(RaceSceneData.HorseData horseData, eTrackLength trackLength)
        : base(horseData, trackLength)
    {
        m_preferencePosition = m_stat.prefer;
    }

    private static bool isManual => RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual;

    public override void restart()
    {
        base.restart();
        m_isSpinReadyPosion = false;
        m_controlVector = Vector3.Zero;
        m_steering = 0f;
    }

    public override void steer(float side) => m_controlVector = new Vector3(side, 0f, 0f);

    /// <summary>A horse has to move to go aside, and leans into it. Rails and rivals hold it as ever.</summary>
    protected override Vector3 steerOffset(RaceHorse runner, float seconds)
    {
        float wanted = runner.absRaceLength > GateLength && !isBlocked(runner, m_controlVector.X) ? MathF.Sign(m_controlVector.X) : 0f;
        float change = seconds / SteerTime;
        m_steering += Math.Clamp(wanted - m_steering, -change, change);
        runner.lean = m_steering;
        return runner.left * (-m_steering * SteerSpeed * seconds);
    }

    /// <summary>Somebody runs right there: one may wait for a gap, but not push.</summary>
    private static bool isBlocked(RaceHorse runner, float side)
    {
        foreach (RaceHorse other in RaceHorseHelper.instance.getHorses())
        {
            Vector3 way = other.position - runner.position;
            float aside = -Vector3.Dot(way, runner.left) * MathF.Sign(side);
            if (other != runner && aside is > 0f and < RaceHorse.Width + ElbowRoom && MathF.Abs(Vector3.Dot(way, runner.forward)) < RaceHorse.Length)
                return true;
        }

        return false;
    }

    protected override void approachMark(RaceHorse runner)
    {
        if (m_isSpinReadyPosion || isManual || runner.absRaceLength < nextMark - DecisionDistance)
            return;

        m_isSpinReadyPosion = true;
        GameMsgHelper.post(new setDecisionField(true, runner));
    }

    protected override void startDecision(RaceHorse runner)
    {
        if (!isManual)
        {
            m_isSpinReadyPosion = false;
            return;
        }

        GameMsgHelper.post(new setDecisionField(true, runner));
        GameMsgHelper.post(new startRaceTab(true));
        GameMsgHelper.post(new SetActiveRaceTargetGuideMsg(true, true));
    }

    protected override void beginFurlong(RaceHorse runner)
    {
        // The gate is out of sight by now, and the goal comes into it.
        if (furlongDistanceIndex != 2)
            return;

        GameMsgHelper.post(new SetGoalEnable(true));
        GameMsgHelper.post(new SetGateEnable(false));
    }
}
