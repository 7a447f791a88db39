/*
 * Answers ray and nearest-point queries for a box by turning the world input into the box's own
 * axes, where each axis can be handled alone. Only the turn is undone: scale is already in
 * HalfExtents, so distances stay in world units.
 */
using System.Numerics;

namespace Engine.Physics;

/// <summary>A box along its object's own axes.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;

    public Vector3 HalfExtents => Vector3.Abs(Transform.WorldScale) * Size * 0.5f;

    public override float BoundingRadius => HalfExtents.Length();

    public override bool TryHit(Ray ray, out float distance)
    {
        var turn = Quaternion.Inverse(Transform.Rotation);
        var origin = Vector3.Transform(ray.Origin - WorldCenter, turn);
        var direction = Vector3.Transform(ray.Direction, turn);
        var half = HalfExtents;
        float near = 0f, far = float.PositiveInfinity;
        distance = 0f;
        for (int axis = 0; axis < 3; axis++)
        {
            // Parallel to this pair of faces, the ray never crosses them, so it misses unless it
            // starts between them.
            if (MathF.Abs(direction[axis]) < 1e-8f)
            {
                if (MathF.Abs(origin[axis]) > half[axis])
                    return false;
                continue;
            }
            float a = (-half[axis] - origin[axis]) / direction[axis];
            float b = (half[axis] - origin[axis]) / direction[axis];
            // With half 1, origin -3 and direction 1 the ray is between the faces from 2 to 4.
            // Since near starts at 0, a box behind ends with far below near.
            near = MathF.Max(near, MathF.Min(a, b));
            far = MathF.Min(far, MathF.Max(a, b));
        }
        distance = near;
        return near <= far;
    }

    public override Vector3 ClosestPoint(Vector3 point)
    {
        var rotation = Transform.Rotation;
        var half = HalfExtents;
        var local = Vector3.Transform(point - WorldCenter, Quaternion.Inverse(rotation));
        return WorldCenter + Vector3.Transform(Vector3.Clamp(local, -half, half), rotation);
    }
}
