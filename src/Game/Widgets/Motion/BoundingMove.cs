/*
 * Ends the walk after a set time and lets it rebound once. coMove measures the way and resets the
 * state, then hands over to the base loop. That loop clamps each step to the boundary and then
 * asks isWayLeft, where a bounce only replaces m_target, so the object turns towards it gradually.
 */
using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>The same walk, which bounces off the fence once and ends after the length of the straight way.</summary>
public class BoundingMove : ForwardMove
{
    private float m_totalLength;
    private float m_elapsed;
    private bool m_isBounced;

    /// <summary>Turns a direction back from the edge that was touched.</summary>
    public static void setReflectionDir(MoveBoundary.eCollision side, ref Vector3 direction)
    {
        // Turned only when it points at the edge; a direction that already leads inwards is kept.
        if ((side == MoveBoundary.eCollision.LX && direction.X < 0f) || (side == MoveBoundary.eCollision.RX && direction.X > 0f))
            direction.X = -direction.X;
        else if ((side == MoveBoundary.eCollision.BY && direction.Z < 0f) || (side == MoveBoundary.eCollision.TY && direction.Z > 0f))
            direction.Z = -direction.Z;
    }

    protected override IEnumerator coMove()
    {
        getMoveDir(destPosition, out _, out m_totalLength);
        m_elapsed = 0f;
        m_isBounced = false;
        return base.coMove();
    }

    protected override bool isWayLeft(Vector3 position, Vector3 direction, float dt)
    {
        m_elapsed += dt;
        if (m_elapsed >= m_totalLength / speed)
            return false;

        MoveBoundary.eCollision side = m_isBounced ? MoveBoundary.eCollision.None : isCollision(position);
        if (side == MoveBoundary.eCollision.None)
            return true;

        m_isBounced = true;
        setReflectionDir(side, ref direction);
        // With a way of 6 and a bounce 4 from the start, the new target lies 2 along the mirrored
        // direction.
        float remaining = m_totalLength - Vector3.Distance(startPosition, position);
        m_target = position + direction * remaining;
        return remaining > 0f;
    }
}
