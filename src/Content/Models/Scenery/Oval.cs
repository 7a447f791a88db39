using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>
/// The ground and the rails of the race course: two straights joined by half circles. The measures are those of the game's stadium.
/// </summary>
public static class Oval
{
    /// <summary>Half the length of a straight.</summary>
    public const float HalfStraight = 250;

    public const float InnerRail = 98.6f;
    public const float OuterRail = 128.4f;
    public const float Width = OuterRail - InnerRail;

    /// <summary>Metres of a straight, and degrees of a turn, that one model of rails covers.</summary>
    public const float StraightPiece = 50;
    public const float TurnPiece = 22.5f;

    /// <summary>Everything flat, as far as one sees: infield with a pond, mown turf, a path for the crowd, lawn.</summary>
    public static void Ground(Sculptor s) => Ground(s, turf: "#7db352", lightTurf: "#8dc261", lawn: "#86ad5e", path: "#d9c49a", water: "#6fb7d8");

    public static void SnowyGround(Sculptor s) => Ground(s, turf: "#dfe6ea", lightTurf: "#eaf0f3", lawn: "#f3f6f8", path: "#d8d3cb", water: "#b9d6e4");

    private static void Ground(Sculptor s, string turf, string lightTurf, string lawn, string path, string water)
    {
        var rings = new (float From, float To, string Even, string Odd)[]
        {
            (0, 45, lawn, lawn), (45, 92, lawn, lawn), (92, 96, path, path), (96, InnerRail, lawn, lawn),
            (InnerRail, OuterRail, turf, lightTurf), (OuterRail, 131, lawn, lawn), (131, 141, path, path),
            (141, 220, lawn, lawn), (220, 380, lawn, lawn), (380, 760, lawn, lawn),
        };
        var steps = Steps().ToArray();
        for (int i = 0; i < steps.Length; i++)
        {
            var (here, outward) = steps[i];
            var (next, nextOutward) = steps[(i + 1) % steps.Length];
            foreach (var (from, to, even, odd) in rings)
                s.Patch(here + outward * from, here + outward * to, next + nextOutward * to, next + nextOutward * from, i % 2 == 0 ? even : odd);
        }

        s.Rod(new(60, -0.5f, 8), new(60, 0.05f, 8), 36, path, 35, sides: 40);
        s.Rod(new(60, -0.5f, 8), new(60, 0.1f, 8), 33, water, sides: 40);
    }

    /// <summary>Inner and outer rail along x; the inner one lies at z = 0 with the turf to its right.</summary>
    public static void StraightRails(Sculptor s)
    {
        const float Half = StraightPiece / 2;
        s.Rod(new(-Half, 1.15f, 0), new(Half, 1.15f, 0), 0.075f, White, sides: 6);
        s.Rod(new(-Half, 1.15f, Width), new(Half, 1.15f, Width), 0.075f, White, sides: 6);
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
        s.Rod(new(-Half, 1.15f, 0), new(Half, 1.15f, 0), 0.075f, White, sides: 6);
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
            float step = TurnPiece / pieces;
            for (int i = 0; i < pieces; i++)
            {
                s.Rod(Around(radius, step * i) + Vector3.UnitY * 1.15f, Around(radius, step * (i + 1)) + Vector3.UnitY * 1.15f, 0.075f, White, sides: 6);
                s.At(Around(radius, step * (i + 0.5f)), step * (i + 0.5f) + lean, () => RaceCourse.RailPost(s));
            }
        }
    }

    private static Vector3 Around(float radius, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector3(cos, 0, -sin) * radius;
    }

    // Points along the line between the centres of the turns, each with its way out. Builder axes: the straights run along z.
    private static IEnumerable<(Vector3 Place, Vector3 Outward)> Steps()
    {
        const int Straight = 40, Turn = 28;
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
