using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>
/// Walks where the object looks and turns it towards the goal meanwhile. With too little
/// <see cref="rotationWeight"/> for its speed (about 0.64 × speed ÷ decelerationBound) it circles the goal for ever.
/// </summary>
public class ForwardMove : LinearMove
{
    /// <summary>How fast it turns.</summary>
    public float rotationWeight { get; set; } = 1f;

    /// <summary>Where it is going now.</summary>
    protected Vector3 m_target;

    protected override IEnumerator coMove()
    {
        m_target = destPosition;
        float curSpeed = speed;
        for (bool isFirst = true; moveObject.IsAlive(); isFirst = false)
        {
            getMoveDir(m_target, out Vector3 direction, out float length);
            if (!isFirst && (!setDeceleration(length, ref curSpeed) || isArrive(length)))
                break;

            Transform transform = moveObject.Transform;
            float dt = TimeHelper.deltaTime;
            Vector3 forward = turn(transform.Forward, direction, dt * rotationWeight);
            Vector3 position = transform.Position + forward * curSpeed * dt;
            checkBoundary(ref position);
            transform.Position = position;
            transform.Rotation = Rotations.Look(forward);
            if (!isWayLeft(position, direction, dt))
                break;
            yield return null;
        }

        if (moveObject.IsAlive())
            arriveCallback?.Invoke();
    }

    /// <summary>Called after each step; false ends the walk.</summary>
    protected virtual bool isWayLeft(Vector3 position, Vector3 direction, float dt) => true;

    private static Vector3 turn(Vector3 from, Vector3 to, float share)
    {
        if (to == Vector3.Zero)
            return from;

        Quaternion rotation = Quaternion.Slerp(Rotations.Look(from), Rotations.Look(to), Math.Clamp(share, 0f, 1f));
        return Vector3.Transform(Vector3.UnitZ, rotation);
    }
}
