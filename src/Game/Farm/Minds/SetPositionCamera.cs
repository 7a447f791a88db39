/*
 * Sets the camera on its target place in each tick, without easing, while its look follows the
 * horse in small steps. It runs on until the horse is within 2 metres of the photo place, and for
 * as long as there is none.
 */
using System.Numerics;
using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>Goes along with the horse until it is at the photo place.</summary>
public sealed class SetPositionCamera : CameraTask
{
    private const float TurnStep = 0.1f;
    private const float NearEnough = 2f;

    protected override BehaviourStatus film(Vector3 horse)
    {
        if (FarmHelper.instance.targetPhotoPosition is { } photo && Vector3.Distance(horse, photo.Transform.Position) <= NearEnough)
            return BehaviourStatus.Success;

        Owner.Transform.Position = targetCalulate;
        turnTowards(horse, TurnStep);
        return BehaviourStatus.Running;
    }
}
