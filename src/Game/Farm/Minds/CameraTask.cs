using System.Numerics;
using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>Moves the camera for photos of a horse. Without a horse it waits for one.</summary>
public abstract class CameraTask : ActionTask
{
    public SharedValue<SceneObject?> target { get; init; } = new();

    /// <summary>The last place that was worked out.</summary>
    protected Vector3 targetCalulate { get; private set; }

    protected override BehaviourStatus OnTick()
    {
        if (target.Value.OrNull() is not { } horse)
            return BehaviourStatus.Running;

        Vector3 place = horse.Transform.Position;
        targetCalulate = new Vector3(place.X, 3f, place.Z - 8f);
        return film(place);
    }

    protected abstract BehaviourStatus film(Vector3 horse);

    /// <summary>Turns towards the back of the horse by so many degrees at most.</summary>
    protected void turnTowards(Vector3 horse, float degrees)
    {
        Vector3 way = horse + (2f * Vector3.UnitY) - Owner.Transform.Position;
        if (way.LengthSquared() <= 0.01f)
            return;

        Quaternion wanted = Rotations.Look(Vector3.Normalize(way)), current = Owner.Transform.Rotation;
        float cosine = MathF.Min(MathF.Abs(Quaternion.Dot(current, wanted)), 1f);
        float angle = cosine > 0.999999f ? 0f : float.RadiansToDegrees(2f * MathF.Acos(cosine));
        Owner.Transform.Rotation = angle <= degrees ? wanted : Quaternion.Slerp(current, wanted, degrees / angle);
    }
}
