using System.Collections;
using System.Numerics;
using Engine.Navigation;

namespace Fernhoof;

/// <summary>Keeps a foal near its mother: it plays beside her, and runs after her when she goes too far.</summary>
public class FoalCompany : Component
{
    private const float Near = 3.2f;
    private const float TooFar = 5.5f;
    private const float RunFrom = 9f;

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
        while (m_mother.IsAlive())
        {
            float away = Vector3.Distance(m_mother.Transform.Position, Transform.Position);
            if (away > TooFar)
                yield return coCatchUp(away > RunFrom ? eHorseAnimation.FoalRun : eHorseAnimation.FoalWalk);
            else
                yield return Wait.Seconds(0.4f);
        }
    }

    private IEnumerator coCatchUp(eHorseAnimation gait)
    {
        if (GameTableHelper.instance.getRow<HorseAnimationRow>(eTable.HorseAnimation, (int)gait) is not { } row)
            yield break;

        m_foal.stopCoroutine();
        m_foal.setAnimation(row.clipName, false);
        m_agent.MaxSpeed = row.moveSpeed * 1.4f;
        do
        {
            m_agent.Destination = m_mother!.Transform.Position;
            yield return Wait.Seconds(0.5f);
        }
        while (m_mother.IsAlive() && !m_agent.ReachedEndOfPath && Vector3.Distance(m_mother.Transform.Position, Transform.Position) > Near);

        m_agent.Stop();
        m_foal.selectFoalAnimation();
    }
}
