using System.Numerics;

namespace Fernhoof.Content.Models;

/// <summary>Smooth lines through points and keys.</summary>
public static class Curve
{
    /// <param name="points">Points that the line runs through.</param>
    /// <param name="place">Point index, with its fraction between two points.</param>
    public static Vector3 At(Vector3[] points, float place)
    {
        place = Math.Clamp(place, 0, points.Length - 1.0001f);
        int i = (int)place;
        float t = place - i;
        Vector3 Near(int step) => points[Math.Clamp(i + step, 0, points.Length - 1)];
        Vector3 a = Near(-1), b = Near(0), c = Near(1), d = Near(2);
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }

    public static float At(float[] keys, float place)
    {
        place = Math.Clamp(place, 0, keys.Length - 1.0001f);
        int i = (int)place;
        return float.Lerp(keys[i], keys[i + 1], place - i);
    }
}
