/*
 * Shows the rasp's strokes and passes them on to a RoughHorseHoof if the touched collider has one
 * beside it.
 */
using Engine.Physics;

namespace Fernhoof.Jobs;

/// <summary>A rasp for the horn.</summary>
public class TrimTool : PickingObject;

internal sealed class TrimToolScratchCollider : ScratchCollider
{
    public override void scratching(Collider other, float scratchValue)
    {
        show(scratchValue);
        other.GetComponent<RoughHorseHoof>()?.scratching(scratchValue);
    }
}
