using System.Globalization;
using System.Numerics;

namespace MurvexHelper;

/// <summary>Comparison with a tolerance, angles, arcs, and short forms of large amounts.</summary>
public static class MathHelper
{
    private const float Epsilon = 0.000001f;

    private static readonly (decimal from, decimal divisor, string suffix)[] m_shortForms =
    [
        (1_000_000_000_000, 1_000_000_000_000, "T"),
        (1_000_000_000, 1_000_000_000, "B"),
        (1_000_000, 1_000_000, "M"),
        // Five digits still fit a counter and tell more.
        (100_000, 1_000, "K"),
    ];

    public static bool isEqual(float a, float b) => isZero(b - a);

    public static bool isZero(float v) => MathF.Abs(v) <= Epsilon;

    public static float degreeToRadian(float degree) => degree * (MathF.PI / 180f);

    public static float radianToDgree(float radian) => radian * (180f / MathF.PI);

    /// <summary>A point of the arc from p0 to p2 that bends towards p1.</summary>
    public static Vector3 bezierCurve(float t, Vector3 p0, Vector3 p1, Vector3 p2)
    {
        t = Math.Clamp(t, 0f, 1f);
        return Vector3.Lerp(Vector3.Lerp(p0, p1, t), Vector3.Lerp(p1, p2, t), t);
    }

    /// <summary>1,239,999 as 1.23M: never more than the player has, and enough to see a purchase.</summary>
    public static string ChangeNumber(decimal amount)
    {
        foreach ((decimal from, decimal divisor, string suffix) in m_shortForms)
        {
            if (amount >= from)
                return shorten(amount / divisor) + suffix;
        }

        return format(amount);
    }

    public static string ChangeNumberPlus(decimal amount) => amount > 999 ? "999+" : format(amount);

    /// <summary>Three figures.</summary>
    private static string shorten(decimal amount)
    {
        int decimals = amount < 10 ? 2 : amount < 100 ? 1 : 0;
        return Math.Round(amount, decimals, MidpointRounding.ToZero).ToString($"N{decimals}", CultureInfo.CurrentCulture);
    }

    private static string format(decimal amount) => amount.ToString("N0", CultureInfo.CurrentCulture);
}
