using System.Collections;
using System.Numerics;

namespace MurvexHelper;

/// <summary>What the movers on more or less straight ways share: direction, braking, and ready-made routines.</summary>
public class LinearMove : BaseMove
{
    [Flags]
    public enum eFixAxis
    {
        None = 0,
        X = 1,
        Y = 2,
        Z = 4,
        All = int.MaxValue,
    }

    /// <summary>Closer than this is there.</summary>
    public float arriveEpsilon { get; set; } = 0.5f;

    /// <summary>Axes along which the object is not moved.</summary>
    public eFixAxis fixAxis { get; set; }

    /// <summary>Distance from the goal at which it begins to slow down.</summary>
    public float decelerationBound { get; set; } = 2f;

    public void getMoveDir(Vector3 target, out Vector3 direction, out float length)
    {
        Vector3 way = target - moveObject!.Transform.Position;
        if (fixAxis.HasFlag(eFixAxis.X))
            way.X = 0f;
        if (fixAxis.HasFlag(eFixAxis.Y))
            way.Y = 0f;
        if (fixAxis.HasFlag(eFixAxis.Z))
            way.Z = 0f;
        length = way.Length();
        direction = normalize(way);
    }

    /// <summary>Slows down near the goal; false once it stands.</summary>
    public bool setDeceleration(float length, ref float speed)
    {
        if (length > decelerationBound)
            return true;

        speed = length / decelerationBound * this.speed;
        return speed > 0f;
    }

    public bool isArrive(float length) => length <= arriveEpsilon;

    /// <summary>Straight, at an even speed. Calls back with the progress, and with (1, true) at the end or when the object is gone.</summary>
    public IEnumerator coLerpMove(Vector3 start, Vector3 dest, float speed, SceneObject? moved, Action<float, bool>? callback)
    {
        float duration = Vector3.Distance(start, dest) / speed;
        for (float elapsed = 0f; elapsed < duration && moved.IsAlive();)
        {
            elapsed += TimeHelper.deltaTime;
            float t = Math.Min(elapsed / duration, 1f);
            moved.Transform.Position = Vector3.Lerp(start, dest, t);
            callback?.Invoke(t, false);
            yield return null;
        }

        callback?.Invoke(1f, true);
    }

    /// <summary>Starts and ends softly. Calls back at the end, or when the object is gone.</summary>
    public IEnumerator coSmoothDampMove(Vector3 start, Vector3 dest, float smoothTime, SceneObject? moved, Action? callback)
    {
        const float nearSquared = 0.001f;
        Vector3 position = start;
        Vector3 velocity = Vector3.Zero;
        while (moved.IsAlive())
        {
            position = Smoothing.Damp(position, dest, ref velocity, smoothTime, TimeHelper.deltaTime);
            moved.Transform.Position = position;
            if (Vector3.DistanceSquared(position, dest) <= nearSquared)
                break;
            yield return null;
        }

        callback?.Invoke();
    }

    /// <summary>Turns ever more slowly, and ends exactly at the goal. Calls back then, or when the object is gone.</summary>
    public IEnumerator coSlerpRotation(
        Quaternion startRotation, Quaternion destRotation, float rotationSmooth, SceneObject? moved, Action? callback)
    {
        Quaternion rotation = startRotation;
        while (moved.IsAlive())
        {
            rotation = Quaternion.Slerp(rotation, destRotation, Math.Min(TimeHelper.deltaTime * rotationSmooth, 1f));
            bool isThere = MathF.Abs(Quaternion.Dot(rotation, destRotation)) > 0.999999f;
            moved.Transform.Rotation = isThere ? destRotation : rotation;
            if (isThere)
                break;
            yield return null;
        }

        callback?.Invoke();
    }
}
