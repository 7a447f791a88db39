using System.Numerics;
using Engine.Animation.Skeletal;
using Engine.Rendering;

namespace Fernhoof;

/// <summary>Feels the hooves of the model beside it come down, and stirs up the track there.</summary>
public class MyFootstepSounds : Component
{
    private ModelAnimator m_animator = null!;
    private HoofDust? m_dust;
    private RaceHorse? m_runner;

    protected override void OnWake()
    {
        m_animator = GetComponent<ModelAnimator>()!;
        m_animator.Pose.Fired += step;
    }

    protected override void OnStart()
    {
        m_dust = World.FindComponent<HoofDust>();
        m_runner = Owner.GetComponentInParent<RaceHorse>();
    }

    private void step(ClipEvent move)
    {
        if (move.Name != "hoof" || !m_dust.IsAlive() || m_runner is null)
            return;

        Vector3 place = Transform.Position;
        foreach (ContactPoint sole in m_animator.Model.Soles)
        {
            if (sole.Name != move.Text)
                continue;
            place = Transform.TransformPoint(m_animator.Pose.Locate(sole));
            break;
        }

        m_dust.strike(place with { Y = 0.05f }, m_runner.forward, m_runner.getTotalSpeed());
    }
}
