namespace Engine.Maths;

/// <summary>A value at a time, and how steeply the curve comes and goes there.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeIn = 0f, float SlopeOut = 0f);

/// <summary>A smooth line through keys in the order of their times. Outside of them it keeps the first or last value.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    private readonly CurveKey[] _keys = [.. keys.OrderBy(static key => key.Time)];

    public IReadOnlyList<CurveKey> Keys => _keys;

    public float Length => _keys.Length == 0 ? 0f : _keys[^1].Time;

    /// <summary>Starts and ends level.</summary>
    public static Curve Smooth(float fromTime, float from, float toTime, float to) => new(new CurveKey(fromTime, from), new CurveKey(toTime, to));

    public float Evaluate(float time)
    {
        if (_keys.Length == 0)
            return 0f;
        int next = Array.FindIndex(_keys, key => key.Time > time);
        if (next == 0)
            return _keys[0].Value;
        if (next < 0)
            return _keys[^1].Value;

        var (a, b) = (_keys[next - 1], _keys[next]);
        float span = b.Time - a.Time;
        float t = (time - a.Time) / span;
        float t2 = t * t, t3 = t2 * t;
        return (((2f * t3) - (3f * t2) + 1f) * a.Value)
            + ((t3 - (2f * t2) + t) * span * a.SlopeOut)
            + (((-2f * t3) + (3f * t2)) * b.Value)
            + ((t3 - t2) * span * b.SlopeIn);
    }
}
