using System.Numerics;

namespace Fernhoof.Races;

// A race moves in even steps, which do not fall together with the frames. What is seen glides from one step to the next.
public partial class RaceHorse
{
    // Further than anybody runs in a step: a new place, not a way to it.
    private const float Leap = 2f;

    // The way aside over the way ahead, at full speed.
    private const float LeanShare = 0.17f;

    // Seconds after which a runner looks as fast as it is.
    private const float StartTime = 0.7f;

    private (Vector3 Position, Vector3 Forward) m_stepFrom;
    private (Vector3 Position, Vector3 Forward) m_stepTo;
    private double m_stepTime;
    private float m_startPace;
    private float m_sinceStart;

    /// <summary>How much the runner turns aside while it goes on: -1 inwards to 1 outwards.</summary>
    public float lean { get; set; }

    /// <summary>Metres a second, as it looks.</summary>
    private float shownSpeed => getTotalSpeed() - (m_startPace * (1f - (m_sinceStart / StartTime)) * MathF.Exp(-m_sinceStart / StartTime));

    /// <summary>
    /// Runners are reckoned at full pace from their first step. What is seen sets off from standing, falls behind by a length
    /// or two, and has made up for it before anybody can compare.
    /// </summary>
    private Vector3 findShownPosition()
    {
        if (m_startPace == 0f)
            m_startPace = getTotalSpeed();
        if (m_startPace == 0f)
            return m_position;

        m_sinceStart += TimeHelper.fixedDeltaTime;
        return m_position - (m_forward * m_startPace * m_sinceStart * MathF.Exp(-m_sinceStart / StartTime));
    }

    /// <summary>The step is done; the frames to come lead there.</summary>
    private void endStep()
    {
        m_stepFrom = m_stepTo;
        m_stepTo = (findShownPosition(), lean == 0f ? m_forward : Vector3.Normalize(m_forward - (left * lean * LeanShare)));
        m_stepTime = Time.Elapsed;
        if (Vector3.Distance(m_stepFrom.Position, m_stepTo.Position) > Leap)
            m_stepFrom = m_stepTo;
    }

    /// <summary>It stands somewhere else now, without a way there: a frame before the next step must not show the old place.</summary>
    private void appear()
    {
        m_stepTo = (m_position, m_forward);
        m_stepTime = 0d;
    }

    private void glide()
    {
        // Nobody steps any more, or not yet.
        if (m_stepTime == 0d || Time.Elapsed - m_stepTime > TimeHelper.fixedDeltaTime * 2.5f)
            return;

        float share = Time.StepShare;
        Transform.Position = Vector3.Lerp(m_stepFrom.Position, m_stepTo.Position, share);
        Transform.Rotation = Rotations.Look(Vector3.Lerp(m_stepFrom.Forward, m_stepTo.Forward, share));
    }
}
