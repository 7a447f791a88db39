using System.Numerics;

namespace MurvexHelper;

/// <summary>Keeps a mover inside an area of the ground. This base knows no bounds.</summary>
public class MoveBoundary
{
    /// <summary>The edge that was touched: left, right, bottom (smallest z), top.</summary>
    public enum eCollision
    {
        None,
        LX,
        RX,
        BY,
        TY,
    }

    /// <summary>Moves a position outside to the nearest one inside.</summary>
    public virtual void check(ref Vector3 position)
    {
    }

    public virtual bool isIn(Vector3 position) => false;

    /// <summary>Touching an edge counts.</summary>
    public virtual eCollision isCollision(Vector3 position) => eCollision.None;
}
