/*
 * Pulls a position outside back to the rim along its line from the center: with radius 5, offset
 * (6, 0, 8) becomes (3, 0, 4).
 */
using System.Numerics;

namespace MurvexHelper;

public class MoveBoundaryCircle(Vector3 center, float radius) : MoveBoundary
{
    public override void check(ref Vector3 position)
    {
        Vector3 offset = position - center;
        if (offset.Length() >= radius)
            position = center + BaseMove.normalize(offset) * radius;
    }

    public override bool isIn(Vector3 position) => Vector3.DistanceSquared(position, center) <= radius * radius;
}
