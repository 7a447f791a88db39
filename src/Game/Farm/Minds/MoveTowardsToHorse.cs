/*
 * Flies the camera in a straight line towards the place that CameraTask works out, turning it to
 * the horse on the way, and succeeds once it is closer than arriveDistance.
 */
using System.Numerics;
using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>Brings the camera to the horse.</summary>
public sealed class MoveTowardsToHorse : CameraTask
{
    /// <summary>Metres a second.</summary>
    public float speed { get; init; } = 14f;

    public float arriveDistance { get; init; } = 0.1f;

    public bool lookAtTarget { get; init; } = true;

    /// <summary>Degrees a frame.</summary>
    public float maxLookAtRotationDelta { get; init; } = 1.5f;

    protected override BehaviourStatus film(Vector3 horse)
    {
        Vector3 way = targetCalulate - Owner.Transform.Position;
        float left = way.Length(), step = speed * Tree.Time.Delta;
        if (left < arriveDistance)
            return BehaviourStatus.Success;

        // The last step lands on the target and does not overshoot: at 14 m/s and 0.02 s a step is
        // 0.28 m, so with 0.2 m left it is set there, and the next tick succeeds.
        Owner.Transform.Position = step >= left ? targetCalulate : Owner.Transform.Position + (way / left * step);
        if (lookAtTarget)
            turnTowards(horse, maxLookAtRotationDelta);
        return BehaviourStatus.Running;
    }
}
