/*
 * Passes each stroke of the sponge on by the tag of what it touches: foam is rubbed, mud is
 * scratched. The effect shows whatever the tag.
 */
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

/// <summary>Works up lather and wipes mud away.</summary>
public class Sponge : PickingObject;

internal sealed class SpongeScratchCollider : ScratchCollider
{
    public override void scratching(Collider other, float scratchValue)
    {
        show(scratchValue);
        if (other.Owner.Tag == nameof(eTag.WashingBubble))
            other.GetComponent<WashingBubble>()?.rub(scratchValue);
        else if (other.Owner.Tag == nameof(eTag.WashingDirtyDecal))
            other.GetComponent<ScratchObject>()?.scratch(scratchValue);
    }
}
