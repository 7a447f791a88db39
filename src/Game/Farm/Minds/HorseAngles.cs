using System.Numerics;

namespace Fernhoof.Farm;

/// <summary>Angles over the ground, in degrees to the right from 0 to 360.</summary>
internal static class HorseAngles
{
    private const float Near = 20f;

    /// <summary>1 when b is turned to the right of a, -1 to the left, 0 for neither.</summary>
    public static int AngleDir(Vector3 a, Vector3 b, Vector3 up) => MathF.Sign(Vector3.Dot(Vector3.Cross(a, b), up));

    public static float ContAngle(Vector3 a, Vector3 b)
    {
        float length = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        if (length < 1e-15f)
            return 0f;

        float angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / length, -1f, 1f)));
        if (AngleDir(a, b, Vector3.UnitY) >= 0)
            return angle;

        angle = 360f - angle;
        return angle > 359.9999f ? 0f : angle;
    }

    /// <summary>Looks there, but for a few degrees. Never true without a direction.</summary>
    public static bool isFacing(Vector3 forward, Vector3 direction) =>
        direction != Vector3.Zero && ContAngle(forward, direction) is <= Near or >= 360f - Near;

    /// <summary>Level and of length 1; zero for a place that is reached.</summary>
    public static Vector3 direction(Vector3 from, Vector3 to)
    {
        Vector3 way = (to - from) with { Y = 0f };
        return way.Length() <= 1e-5f ? Vector3.Zero : Vector3.Normalize(way);
    }
}
