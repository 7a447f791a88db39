/*
 * The scratch collider passes rinsing on to the bubble it touches, while WaterJet matches the
 * particles to the spray's picked state.
 */
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Jobs;

/// <summary>Washes lather away.</summary>
public class WaterSpray : PickingObject;

internal sealed class WaterSprayScratchCollider : ScratchCollider
{
    public override void scratching(Collider other, float scratchValue)
    {
        show(scratchValue);
        other.GetComponent<WashingBubble>()?.washing(scratchValue);
    }
}

/// <summary>Water runs while the player holds the spray.</summary>
internal sealed class WaterJet(PickingObject spray, ParticleSystem water) : Component
{
    protected override void OnUpdate()
    {
        // When both agree there is nothing to switch, so Play is not repeated on each update.
        if (spray.isPicking == water.IsPlaying)
            return;

        if (spray.isPicking)
            water.Play();
        else
            water.Stop();
    }
}
