using System.Numerics;

namespace Engine.Maths;

/// <summary>Follows a target like a spring that never swings over. The velocity is carried from call to call.</summary>
public static class Smoothing
{
    /// <param name="current">Where it is.</param>
    /// <param name="target">Where it should be.</param>
    /// <param name="velocity">Keep it between calls.</param>
    /// <param name="time">About how long it takes.</param>
    /// <param name="delta">Seconds since the last call.</param>
    /// <param name="maxSpeed">Units a second.</param>
    public static float Damp(float current, float target, ref float velocity, float time, float delta, float maxSpeed = float.PositiveInfinity)
    {
        var moving = new Vector3(velocity, 0f, 0f);
        float result = Damp(new Vector3(current, 0f, 0f), new(target, 0f, 0f), ref moving, time, delta, maxSpeed).X;
        velocity = moving.X;
        return result;
    }

    public static Vector3 Damp(Vector3 current, Vector3 target, ref Vector3 velocity, float time, float delta, float maxSpeed = float.PositiveInfinity)
    {
        if (delta <= 0f)
            return current;
        time = MathF.Max(time, 1e-4f);
        float omega = 2f / time;
        float x = omega * delta;
        float decay = 1f / (1f + x + (0.48f * x * x) + (0.235f * x * x * x));

        var way = current - target;
        float longest = maxSpeed * time;
        if (way.Length() > longest)
            way = Vector3.Normalize(way) * longest;
        var goal = current - way;
        var change = (velocity + (omega * way)) * delta;
        velocity = (velocity - (omega * change)) * decay;
        var result = goal + ((way + change) * decay);
        if (Vector3.Dot(target - current, result - target) > 0f)
        {
            result = target;
            velocity = Vector3.Zero;
        }
        return result;
    }
}
