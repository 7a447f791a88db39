using System.Numerics;

namespace Engine.Maths;

/// <summary>Ways to reach a value without a jolt.</summary>
public static class Smoothing
{
    /// <summary>
    /// Follows a target like a spring that never swings past it. Keep the velocity between the calls.
    /// </summary>
    /// <param name="current">The value now.</param>
    /// <param name="target">Where it wants to be.</param>
    /// <param name="velocity">Starts at zero.</param>
    /// <param name="smoothTime">About the seconds that it takes.</param>
    /// <param name="deltaTime">Seconds since the last call.</param>
    public static Vector3 Damp(Vector3 current, Vector3 target, ref Vector3 velocity, float smoothTime, float deltaTime)
    {
        if (deltaTime <= 0f)
            return current;

        float omega = 2f / MathF.Max(smoothTime, 0.0001f);
        float decay = MathF.Exp(-omega * deltaTime);
        Vector3 offset = current - target;
        Vector3 pull = (velocity + omega * offset) * deltaTime;
        velocity = (velocity - omega * pull) * decay;
        return target + (offset + pull) * decay;
    }

    /// <inheritdoc cref="Damp(Vector3, Vector3, ref Vector3, float, float)"/>
    public static float Damp(float current, float target, ref float velocity, float smoothTime, float deltaTime)
    {
        var speed = new Vector3(velocity, 0f, 0f);
        float value = Damp(new Vector3(current, 0f, 0f), new Vector3(target, 0f, 0f), ref speed, smoothTime, deltaTime).X;
        velocity = speed.X;
        return value;
    }
}
