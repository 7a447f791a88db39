using System.Numerics;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>A closed body given by its distance field: negative inside, 0 on the skin.</summary>
/// <param name="Distance">Distance to the skin.</param>
/// <param name="Low">Lower corner of a box that holds the whole body, with room to spare.</param>
/// <param name="High">Upper corner of that box.</param>
public sealed record Solid(Func<Vector3, float> Distance, Vector3 Low, Vector3 High)
{
    // Melting shapes together swells them past their own cones; a tight box would cut holes.
    private const float Margin = 0.06f;

    /// <summary>Melts cones together in the order of the list.</summary>
    public static Solid Melt(RoundCone[] cones)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var cone in cones.Where(cone => !cone.IsCut))
        {
            foreach (var (centre, radius) in new[] { (cone.Start, cone.StartRadius), (cone.Tip, cone.TipRadius) })
            {
                var reach = new Vector3(radius + Margin, radius + Margin, radius * cone.Flat + Margin);
                low = Vector3.Min(low, centre - reach);
                high = Vector3.Max(high, centre + reach);
            }
        }

        return new Solid(point => MeltedDistance(cones, point), low, high);
    }

    /// <summary>The part of the body above a height, closed by a flat face.</summary>
    public Solid Above(float height) => this with
    {
        Distance = point => Math.Max(Distance(point), height - point.Y),
        Low = Low with { Y = Math.Max(Low.Y, height - 0.03f) },
    };

    /// <summary>A skin of some thickness around this body, where the other solid covers it.</summary>
    public Solid Shell(float thickness, Solid cover) =>
        new(point => Math.Max(Distance(point) - thickness, cover.Distance(point)), cover.Low, cover.High);

    /// <summary>Direction away from the body, from the field itself: smooth however coarse the mesh is.</summary>
    public Vector3 Normal(Vector3 point)
    {
        const float Step = 0.004f;
        var slope = new Vector3(
            Distance(point + new Vector3(Step, 0, 0)) - Distance(point - new Vector3(Step, 0, 0)),
            Distance(point + new Vector3(0, Step, 0)) - Distance(point - new Vector3(0, Step, 0)),
            Distance(point + new Vector3(0, 0, Step)) - Distance(point - new Vector3(0, 0, Step)));
        return slope.LengthSquared() > 1e-12f ? Vector3.Normalize(slope) : Vector3.UnitY;
    }

    /// <summary>Share of ambient light that reaches a point of the skin, 0 to 1.</summary>
    public float Openness(Vector3 point, Vector3 normal)
    {
        float hidden = 0;
        for (int i = 1; i <= 4; i++)
        {
            float height = 0.03f * i;
            hidden += (height - Math.Min(height, Math.Max(-0.02f, Distance(point + normal * height)))) / height / 4;
        }

        return Math.Clamp(1 - hidden * 0.9f, 0, 1);
    }

    private static float MeltedDistance(RoundCone[] cones, Vector3 point)
    {
        float sum = 9;
        foreach (var cone in cones)
        {
            float own = cone.Distance(point), k = cone.Blend;
            if (cone.IsCut)
            {
                float share = Math.Clamp(0.5f + 0.5f * (-own - sum) / k, 0, 1);
                sum = sum * (1 - share) - own * share + k * share * (1 - share);
            }
            else
            {
                float share = Math.Clamp(0.5f + 0.5f * (sum - own) / k, 0, 1);
                sum = sum * (1 - share) + own * share - k * share * (1 - share);
            }
        }

        return sum;
    }
}
