using System.Numerics;
using Engine.Objects;

namespace Engine.Physics;

/// <summary>
/// A simple solid that follows its object's place, turn and scale. It can be hit by rays, and touches of two colliders
/// are told to every <see cref="ITouchListener"/> on either object. Nothing is pushed apart.
/// </summary>
public abstract class Collider : Component
{
    public Vector3 Center { get; set; }

    /// <summary>World centre.</summary>
    public Vector3 WorldCenter => Transform.TransformPoint(Center);

    /// <summary>Radius of a sphere around it, in world units.</summary>
    public abstract float BoundingRadius { get; }

    /// <summary>Distance along the ray to the first point hit; a ray from inside hits at 0.</summary>
    public abstract bool TryHit(Ray ray, out float distance);

    /// <summary>Nearest point of the solid to a world position.</summary>
    public abstract Vector3 ClosestPoint(Vector3 point);

    public bool Raycast(Ray ray, out RayHit hit, float maxDistance = float.PositiveInfinity)
    {
        bool isHit = TryHit(ray, out float distance) && distance <= maxDistance;
        hit = isHit ? new RayHit(this, ray.At(distance), distance) : default;
        return isHit;
    }

    protected internal override void OnEnabled() => Touches.Of(World).Add(this);

    protected internal override void OnDisabled() => Touches.Of(World).Remove(this);
}

/// <summary>Told once a fixed step. The end also comes when the other side was switched off or destroyed.</summary>
public interface ITouchListener
{
    void OnTouchBegan(Collider other);

    void OnTouchStayed(Collider other) { }

    void OnTouchEnded(Collider other) { }
}
