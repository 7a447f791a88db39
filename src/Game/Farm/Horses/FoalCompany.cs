using System.Collections;
using System.Numerics;
using Engine.Navigation;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>
/// Keeps a foal near its mother: it plays beside her, runs after her when she goes too far, and goes ahead when it stands in
/// her way.
/// </summary>
public class FoalCompany : Component
{
    private const float Near = 3.2f;
    private const float TooFar = 5.5f;
    private const float RunFrom = 7f;

    // Seconds that she stands before it and wants to go on.
    private const float Patience = 1f;

    public Foal m_foal = null!;
    public PathAgent m_agent = null!;

    private FarmHorse? m_mother;

    public void follow(FarmHorse? mother)
    {
        m_mother = mother;
        m_agent.Enabled = true;
        StopAllRoutines();
        StartRoutine(coFollow());
    }

    protected override void OnUpdate()
    {
        if (m_agent.Speed > 0f)
            m_foal.foalModel?.matchGroundSpeed(MathF.Max(m_agent.Speed, 0.3f));
        m_foal.foalModel?.bend(m_agent.Bend);
    }

    private IEnumerator coFollow()
    {
        const float LookEvery = 0.4f;
        float held = 0f;
        while (m_mother.IsAlive())
        {
            held = isHeldUp(m_mother.m_agent) ? held + LookEvery : 0f;
            if (findDistance(m_mother) > TooFar)
                yield return coCatchUp(m_mother);
            else if (held > Patience)
                yield return coGoAhead(m_mother);
            else
                yield return Wait.Seconds(LookEvery);
        }
    }

    private static bool isHeldUp(PathAgent agent) => agent is { PathPending: false, ReachedEndOfPath: false, Speed: < 0.1f };

    /// <summary>Between it and a fence she could not even turn.</summary>
    private IEnumerator coGoAhead(FarmHorse mother)
    {
        m_foal.stopCoroutine();
        setGait(eHorseAnimation.FoalWalk);
        m_agent.Destination = mother.m_agent.Destination;
        do
            yield return Wait.Seconds(0.5f);
        while (mother.IsAlive() && !m_agent.ReachedEndOfPath && findDistance(mother) < TooFar && isHeldUp(mother.m_agent));

        m_agent.Stop();
        m_foal.selectFoalAnimation();
    }

    private IEnumerator coCatchUp(FarmHorse mother)
    {
        m_foal.stopCoroutine();
        eHorseAnimation gait = eHorseAnimation.None;
        do
        {
            // She may run off while it walks. Once it runs it does so until it is with her.
            eHorseAnimation wanted = gait == eHorseAnimation.FoalRun || findDistance(mother) > RunFrom ? eHorseAnimation.FoalRun : eHorseAnimation.FoalWalk;
            if (gait != wanted)
                setGait(gait = wanted);
            m_agent.Destination = mother.Transform.Position;
            yield return Wait.Seconds(0.5f);
        }
        while (mother.IsAlive() && !m_agent.ReachedEndOfPath && findDistance(mother) > Near);

        m_agent.Stop();
        m_foal.selectFoalAnimation();
    }

    private void setGait(eHorseAnimation gait)
    {
        if (GameTableHelper.instance.getRow<HorseAnimationRow>(eTable.HorseAnimation, (int)gait) is not { } row)
            return;

        m_foal.setAnimation(row.clipName, false);
        m_agent.MaxSpeed = row.moveSpeed * 1.4f;
    }

    private float findDistance(FarmHorse mother) => Vector3.Distance(mother.Transform.Position, Transform.Position);
}
