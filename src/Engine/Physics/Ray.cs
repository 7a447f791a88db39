/*
 * Holds the input of a ray query and its result, which Collider.Raycast fills in.
 */
using System.Numerics;

namespace Engine.Physics;

/// <summary>A half line; <see cref="Direction"/> has length 1.</summary>
public readonly record struct Ray
{
    public Ray(Vector3 origin, Vector3 direction)
    {
        Origin = origin;
        // Length 1 makes distances along the ray world lengths; a zero direction would give NaN.
        Direction = Vector3.Normalize(direction);
    }

    public Vector3 Origin { get; }
    public Vector3 Direction { get; }

    public Vector3 At(float distance) => Origin + (Direction * distance);
}

public readonly record struct RayHit(Collider Collider, Vector3 Point, float Distance);
