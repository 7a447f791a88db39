/*
 * Moves the rake with the pointer over the floor and passes its strokes on to the heaps it
 * touches. The floor's collider has to be given through initialize before the first update that
 * finds picking active.
 */
using System.Numerics;
using Engine.Input;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Jobs;

/// <summary>Slides over the floor of the stall. A press anywhere on the floor takes it up.</summary>
public partial class Rake : PickingObject
{
    public Collider m_stallFloorCollider = null!;

    public void initialize(Collider stallFloorCollider)
    {
        initialize();
        m_stallFloorCollider = stallFloorCollider;
    }

    public override void update()
    {
        if (!m_isActivePicking || Camera.Main is not { } camera)
            return;

        bool isOnFloor = GraphicHelper.getPickingPoint(camera, m_stallFloorCollider, out Vector3 place);
        // A press on the user interface does not take the rake up, but a release lets go of it
        // wherever the pointer is. If the pointer leaves the floor while held, the rake waits at
        // its last place.
        if (isOnFloor && InputState.Current.WasPressed() && !GraphicHelper.isPointerOverUi())
            take(place);
        else if (InputState.Current.WasReleased())
            isPicking = false;

        if (isPicking && isOnFloor)
            Transform.Position = place + m_pickingOffset;
    }
}

internal sealed class RakeScratchCollider : ScratchCollider
{
    public override void scratching(Collider other, float scratchValue)
    {
        if (other.GetComponent<Hay>() is not { } hay)
            return;

        // Asked before the stroke is passed on, so the stroke that finishes a heap still shows,
        // while a clean heap throws no straws.
        if (!hay.isChanged)
            show(scratchValue);
        hay.scratch(scratchValue);
    }
}
