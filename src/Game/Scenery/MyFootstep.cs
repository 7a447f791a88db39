/*
 * Turns the animator's "hoof" clip events into calls of strike, each with a place in the world.
 * OnWake subscribes step to the pose, and OnStart looks up the HoofDust. While no living HoofDust
 * is known, hoof events are passed over.
 */
using System.Numerics;
using Engine.Animation.Skeletal;
using Engine.Rendering;

namespace Fernhoof.Scenery;

/// <summary>Feels the hooves of the model beside it come down.</summary>
public abstract class MyFootstep : Component
{
    private ModelAnimator m_animator = null!;

    protected HoofDust? dust { get; private set; }

    protected override void OnWake()
    {
        m_animator = GetComponent<ModelAnimator>()!;
        m_animator.Pose.Fired += step;
    }

    protected override void OnStart() => dust = World.FindComponent<HoofDust>();

    /// <summary>A hoof touched the ground here.</summary>
    protected abstract void strike(HoofDust dust, Vector3 place);

    private void step(ClipEvent move)
    {
        if (move.Name != "hoof" || !dust.IsAlive())
            return;

        // Stays at the object's own position if no sole bears the name in move.Text.
        Vector3 place = Transform.Position;
        foreach (ContactPoint sole in m_animator.Model.Soles)
        {
            if (sole.Name != move.Text)
                continue;
            place = Transform.TransformPoint(m_animator.Pose.Locate(sole));
            break;
        }

        strike(dust, place);
    }
}
