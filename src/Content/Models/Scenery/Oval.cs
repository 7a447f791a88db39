using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;
using static Fernhoof.Races.CourseShape;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>The ground and the rails of the race course.</summary>
public static class Oval
{
    public const float Width = OuterRail - InnerRail;

    /// <summary>Everything flat, as far as one sees: infield, mown turf, a path for the crowd, lawn.</summary>
    public static void Ground(Sculptor s)
    {
        const string Turf = "#7db352", LightTurf = "#8dc261";
        var rings = new (float From, float To, string Even, string Odd)[]
        {
            (0, 45, Lawn, Lawn), (45, 92, Lawn, Lawn), (92, 96, Trail, Trail), (96, InnerRail, Lawn, Lawn),
            (InnerRail, OuterRail, Turf, LightTurf), (OuterRail, 131, Lawn, Lawn), (131, 141, Trail, Trail),
            (141, 220, Lawn, Lawn), (220, 380, Lawn, Lawn), (380, 760, Lawn, Lawn),
        };
        var steps = Steps().ToArray();
        for (int i = 0; i < steps.Length; i++)
        {
            var (here, outward) = steps[i];
            var (next, nextOutward) = steps[(i + 1) % steps.Length];
            foreach (var (from, to, even, odd) in rings)
                s.Patch(here + outward * from, here + outward * to, next + nextOutward * to, next + nextOutward * from, i % 2 == 0 ? even : odd);
        }
    }

    /// <summary>Inner and outer rail along x; the inner one lies at z = 0 with the turf to its right.</summary>
    public static void StraightRails(Sculptor s)
    {
        const float Half = StraightPiece / 2;
        s.Rod(new(-Half, 1.15f, 0), new(Half, 1.15f, 0), 0.075f, RailPaint, sides: 6);
        s.Rod(new(-Half, 1.15f, Width), new(Half, 1.15f, Width), 0.075f, RailPaint, sides: 6);
        for (float x = -Half + 2.5f; x < Half; x += 5)
        {
            s.At(new(x, 0, 0), -90, () => RaceCourse.RailPost(s));
            s.At(new(x, 0, Width), 90, () => RaceCourse.RailPost(s));
        }
    }

    /// <summary>One rail along x, leaning to its right, for the chute that a long race starts from.</summary>
    public static void ChuteRail(Sculptor s)
    {
        const float Half = StraightPiece / 2;
        s.Rod(new(-Half, 1.15f, 0), new(Half, 1.15f, 0), 0.075f, RailPaint, sides: 6);
        for (float x = -Half + 2.5f; x < Half; x += 5)
            s.At(new(x, 0, 0), -90, () => RaceCourse.RailPost(s));
    }

    /// <summary>Rails of a part of the turn, from the x axis on; the centre of the turn is the origin.</summary>
    public static void TurnRails(Sculptor s) => TurnRails(s, (InnerRail, 10, 0f), (OuterRail, 12, 180f));

    /// <summary>The same where the chute opens into the turn.</summary>
    public static void InnerTurnRail(Sculptor s) => TurnRails(s, (InnerRail, 10, 0f));

    private static void TurnRails(Sculptor s, params (float Radius, int Pieces, float Lean)[] rails)
    {
        foreach (var (radius, pieces, lean) in rails)
        {
            // Far away a rail may have corners.
            int count = s.Level > 1 ? pieces / 2 : pieces;
            float step = TurnPiece / count;
            for (int i = 0; i < count; i++)
            {
                s.Rod(OnTurn(radius, step * i) + Vector3.UnitY * 1.15f, OnTurn(radius, step * (i + 1)) + Vector3.UnitY * 1.15f, 0.075f, RailPaint, sides: 6);
                s.At(OnTurn(radius, step * (i + 0.5f)), step * (i + 0.5f) + lean, () => RaceCourse.RailPost(s));
            }
        }
    }

    private static Vector3 OnTurn(float radius, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector3(cos, 0, -sin) * radius;
    }

    /// <summary>
    /// A point on the line between the centres of the turns, its way out, and the turn from 0 to tau that runs evenly with it.
    /// A share of 0 to 1 leads once around. Builder axes: the straights run along z.
    /// </summary>
    public static (Vector3 Place, Vector3 Outward, float Turn) Around(float share)
    {
        // As long as the way that a ring far outside takes.
        const float Bend = MathF.PI * 400, Straight = 2 * HalfStraight;
        float along = share * 2 * (Bend + Straight), side = along < Bend + Straight ? 1 : -1;
        along -= side > 0 ? 0 : Bend + Straight;
        float straight = Math.Min(along / Straight, 1);
        var (sin, cos) = MathF.SinCos(Math.Max(0, along - Straight) / Bend * MathF.PI);
        return (new(0, 0, side * HalfStraight * (2 * straight - 1)), new(side * cos, 0, side * sin), share * MathF.Tau);
    }

    // Points along the line between the centres of the turns, each with its way out. Builder axes: the straights run along z.
    private static IEnumerable<(Vector3 Place, Vector3 Outward)> Steps()
    {
        const int Straight = 8, Turn = 28;
        for (int side = 1; side >= -1; side -= 2)
        {
            for (int i = 0; i < Straight; i++)
                yield return (new(0, 0, side * (2 * HalfStraight * i / Straight - HalfStraight)), new(side, 0, 0));
            for (int i = 0; i < Turn; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / Turn);
                yield return (new(0, 0, side * HalfStraight), new Vector3(side * cos, 0, side * sin));
            }
        }
    }
}
