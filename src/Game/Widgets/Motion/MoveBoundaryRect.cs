/*
 * Limits x and z to the rectangle and leaves y alone. A position that check has clamped lies
 * exactly on an edge, and isCollision counts that as touching, so a mover can clamp first and ask
 * afterwards.
 */
using System.Numerics;

namespace MurvexHelper;

/// <summary>A fence along the axes; the rectangle's y is the world's z.</summary>
public class MoveBoundaryRect(Rect rect) : MoveBoundary
{
    public Rect rect { get; set; } = rect;

    public override void check(ref Vector3 position)
    {
        position.X = Math.Clamp(position.X, rect.X, rect.Right);
        position.Z = Math.Clamp(position.Z, rect.Y, rect.Top);
    }

    public override bool isIn(Vector3 position) =>
        rect.X <= position.X && position.X <= rect.Right && rect.Y <= position.Z && position.Z <= rect.Top;

    public override eCollision isCollision(Vector3 position)
    {
        // The order decides in a corner: on both the left and the bottom edge the answer is LX.
        if (position.X <= rect.X)
            return eCollision.LX;
        if (position.X >= rect.Right)
            return eCollision.RX;
        if (position.Z <= rect.Y)
            return eCollision.BY;
        return position.Z >= rect.Top ? eCollision.TY : eCollision.None;
    }
}
