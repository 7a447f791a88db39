/*
 * A ball is tested directly in world space, as turning does not alter its shape; its queries share
 * the scaled BoundingRadius.
 */
using System.Numerics;

namespace Engine.Physics;

public sealed class SphereCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    public override float BoundingRadius
    {
        get
        {
            // Under uneven scale the largest axis counts: radius 0.5 at scale (1, 2, 1) gives 1.
            var scale = Vector3.Abs(Transform.WorldScale);
            return Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        }
    }

    public override bool TryHit(Ray ray, out float distance)
    {
        var offset = ray.Origin - WorldCenter;
        float along = Vector3.Dot(offset, ray.Direction);
        float outside = offset.LengthSquared() - (BoundingRadius * BoundingRadius);
        float discriminant = (along * along) - outside;
        // Starting 3 before the centre with radius 1: along -3, outside 8, discriminant 1,
        // distance 2. From inside, the result is negative and becomes 0.
        distance = discriminant < 0f ? 0f : MathF.Max(0f, -along - MathF.Sqrt(discriminant));
        return discriminant >= 0f && (outside <= 0f || along < 0f);
    }

    public override Vector3 ClosestPoint(Vector3 point)
    {
        var offset = point - WorldCenter;
        float length = offset.Length();
        return length <= BoundingRadius ? point : WorldCenter + (offset * (BoundingRadius / length));
    }
}
