/*
 * Decides whether two colliders overlap, a bare touch included. Comparing bounding spheres rejects
 * distant pairs cheaply, then the two types pick the exact test: nearest point for a ball against
 * another solid, separating axes for two boxes. Touches calls it with several shifts to find
 * contacts made between steps.
 */
using System.Numerics;

namespace Engine.Physics;

/// <summary>Whether two solids share a point.</summary>
public static class Overlap
{
    // The shift moves the first solid before the test: for places that it passed within a step.
    public static bool Test(Collider a, Collider b, Vector3 shift = default)
    {
        var apart = a.WorldCenter + shift - b.WorldCenter;
        float reach = a.BoundingRadius + b.BoundingRadius;
        if (apart.LengthSquared() > reach * reach)
            return false;
        // For two balls the check above was already exact. Where the ball is second it moves by
        // -shift instead, because only the relative place counts.
        return (a, b) switch
        {
            (SphereCollider, SphereCollider) => true,
            (SphereCollider ball, _) => Touches(ball, b, ball.WorldCenter + shift),
            (_, SphereCollider ball) => Touches(ball, a, ball.WorldCenter - shift),
            (BoxCollider first, BoxCollider second) => BoxesTouch(first, second, apart),
            _ => false,
        };
    }

    private static bool Touches(SphereCollider ball, Collider solid, Vector3 center) =>
        Vector3.DistanceSquared(solid.ClosestPoint(center), center) <= ball.BoundingRadius * ball.BoundingRadius;

    /// <summary>Two boxes are apart exactly when one of 15 directions separates their shadows.</summary>
    private static bool BoxesTouch(BoxCollider a, BoxCollider b, Vector3 apart)
    {
        Span<Vector3> axesA = [a.Transform.Right, a.Transform.Up, a.Transform.Forward];
        Span<Vector3> axesB = [b.Transform.Right, b.Transform.Up, b.Transform.Forward];
        Vector3 halfA = a.HalfExtents, halfB = b.HalfExtents;

        static float Shadow(ReadOnlySpan<Vector3> axes, Vector3 half, Vector3 onto) =>
            (half.X * MathF.Abs(Vector3.Dot(axes[0], onto))) + (half.Y * MathF.Abs(Vector3.Dot(axes[1], onto))) + (half.Z * MathF.Abs(Vector3.Dot(axes[2], onto)));

        // Both sides grow with the axis length, so the axis need not have length 1. Edges that run
        // parallel give a cross product near zero, which has no usable direction and is skipped.
        bool Separates(ReadOnlySpan<Vector3> first, ReadOnlySpan<Vector3> second, Vector3 axis) =>
            axis.LengthSquared() > 1e-8f && MathF.Abs(Vector3.Dot(apart, axis)) > Shadow(first, halfA, axis) + Shadow(second, halfB, axis);

        // Two unit boxes, aligned and 1.2 apart along x: 1.2 > 0.5 + 0.5, so x separates them.
        for (int i = 0; i < 3; i++)
        {
            if (Separates(axesA, axesB, axesA[i]) || Separates(axesA, axesB, axesB[i]))
                return false;
            for (int j = 0; j < 3; j++)
            {
                if (Separates(axesA, axesB, Vector3.Cross(axesA[i], axesB[j])))
                    return false;
            }
        }
        return true;
    }
}
