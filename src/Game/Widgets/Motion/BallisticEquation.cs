using System.Numerics;

namespace MurvexHelper;

/// <summary>
/// Throws an object along an arc in the x-y plane, looking where it flies. Its owner calls <see cref="update"/> each frame
/// and ends the flight: no ground stops it.
/// </summary>
public class BallisticEquation
{
    private const float HalfGravity = 4.9f;

    private float m_elapsedTime;
    private Vector3 m_oriPosition;

    /// <summary>Units per second at the start.</summary>
    public float v0 { get; set; } = 1f;

    /// <summary>Angle of the throw above the x axis.</summary>
    public float radian { get; set; }

    public bool isFire { get; private set; }

    public void fire(Vector3 position)
    {
        m_elapsedTime = 0f;
        m_oriPosition = position;
        isFire = true;
    }

    public void stop() => isFire = false;

    public void update(Transform transform)
    {
        if (!isFire)
            return;

        m_elapsedTime += TimeHelper.deltaTime;
        float rise = m_elapsedTime * v0 * MathF.Sin(radian) - HalfGravity * m_elapsedTime * m_elapsedTime;
        Vector3 position = m_oriPosition + new Vector3(m_elapsedTime * v0 * MathF.Cos(radian), rise, 0f);
        Quaternion rotation = getRotation(position, transform.Position);
        transform.Position = position;
        transform.Rotation = rotation;
    }

    /// <summary>The turn that lays the x axis along the way from the old position to the new one.</summary>
    public static Quaternion getRotation(Vector3 newPosition, Vector3 oldPosition)
    {
        Vector3 direction = BaseMove.normalize(newPosition - oldPosition);
        if (direction == Vector3.Zero)
            return Quaternion.Identity;

        float angle = MathF.Acos(Math.Clamp(direction.X, -1f, 1f));
        return Quaternion.CreateFromAxisAngle(-Vector3.UnitZ, direction.Y > 0f ? -angle : angle);
    }
}
