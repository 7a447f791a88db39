using System.Numerics;

namespace Fernhoof.Races;

/// <summary>
/// The run of everybody else: taps at each mark as well as its weights let it. A turn brings all to the rail; on the straight
/// behind it they fan out, each to a lane of its own, or the field would run on like a train.
/// </summary>
public class RaceHorseAiRun(RaceSceneData.HorseData horseData, eTrackLength trackLength) : RaceHorseRun(horseData, trackLength)
{
    // Metres from one lane to the next, and from the rail to the first.
    private const float LaneWidth = 0.55f;
    private const float FirstLane = 2f;
    private const int Lanes = 12;

    // Neighbours in the stalls get lanes that lie apart.
    private const int LaneStep = 5;

    // Metres a second. Twice as much way is left to be back at the rail before the next turn, where a wide way is a long one.
    private const float FanSpeed = 0.6f;
    private const float WayBack = FanSpeed / 30f;

    private readonly float m_lane = FirstLane + (LaneWidth * (horseData.horseNumber * LaneStep % Lanes));
    private bool m_hasTurned;

    public override void restart()
    {
        base.restart();
        m_hasTurned = false;
    }

    protected override void startDecision(RaceHorse runner) => setDecision(runner);

    protected override Vector3 steerOffset(RaceHorse runner, float seconds)
    {
        if (runner.findCorner(out _, out _))
            m_hasTurned = true;
        else if (m_hasTurned)
            return runner.left * -fanOut(runner, FanSpeed * seconds);

        return Vector3.Zero;
    }

    /// <summary>Metres outwards in this step. Behind the last turn there is no other.</summary>
    private float fanOut(RaceHorse runner, float most)
    {
        float wayToTurn = runner.isOnHomeStraight ? float.PositiveInfinity : CourseShape.HalfStraight + runner.position.X;
        float lane = MathF.Min(m_lane, FirstLane + (wayToTurn * WayBack));
        return Math.Clamp(lane - (MathF.Abs(runner.position.Z) - CourseShape.InnerRail), -most, most);
    }
}
