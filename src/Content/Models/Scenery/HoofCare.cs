using System.Numerics;
using Fernhoof.Content.Models.Shapes;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>
/// A hoof and what is nailed to it, for the eyes of a smith: four metres wide, so that its light and its edges are as fine
/// as those of a house. The sole looks along x, the toe down.
/// </summary>
public static class HoofCare
{
    private const string Wall = "#5d4c40";

    public static void Hoof(Sculptor s)
    {
        s.Plate(Outline(0.84f), -2f, -1.3f, Wall, 0.1f);
        s.Plate(Outline(0.92f), -1.4f, -0.6f, Wall, 0.1f);
        s.Plate(Outline(1f), -0.7f, 0, "#6c5a4b", 0.1f);
        s.Plate(Outline(0.89f), -0.1f, 0.04f, "#ecdcba", 0.03f);
        s.Plate(Outline(0.83f), -0.1f, 0.07f, "#cdb691", 0.05f);
        s.Clay(
        [
            Cone(new(-0.04f, -0.85f, 0), new(0.06f, 1.25f, 0.34f), 0.16f, 0.34f), Cone(new(-0.04f, -0.85f, 0), new(0.06f, 1.25f, -0.34f), 0.16f, 0.34f),
        ], 0.07f, 500, "#8d7661");
        s.Rod(new(0.2f, -0.1f, 0), new(0.34f, 1.35f, 0), 0.02f, "#5a4838", 0.07f, sides: 6);
        foreach (float side in new[] { -1f, 1f })
            s.Ball(new(-0.55f, 1.6f, side * 0.72f), new(0.62f, 0.5f, 0.74f), "#6f5b4d", "#8a7464", detail: 3);
        s.Plate(Outline(0.87f), -2.4f, -1.95f, "#f4ead6", 0.16f);
    }

    /// <summary>It goes up and away behind the sole, and has the colour of the horse that is shod.</summary>
    public static void Leg(Sculptor s) =>
        s.Clay(
        [
            Cone(new(-2.1f, 0.1f, 0), new(-4.4f, 2.4f, 0), 1.72f, 1.2f), Cone(new(-4.4f, 2.4f, 0), new(-5.6f, 3.6f, 0), 1.2f, 1.5f),
            Cone(new(-5.6f, 3.6f, 0), new(-12f, 10f, 0), 1.4f, 1.15f),
        ], 0.2f, 2200, "#ffffff");

    /// <summary>Horn that has grown too long; it lies over the sole until it is rasped away.</summary>
    public static void RoughHorn(Sculptor s)
    {
        s.Ball(new(-0.02f, -0.12f, 0), new(0.2f, 2.24f, 2.16f), "#8c7650", "#b39c6c", rough: 0.07f, detail: 4);
        for (int i = 0; i < 15; i++)
        {
            float turn = i * 2.4f, far = 0.5f + i * 0.1f;
            var (sin, cos) = MathF.SinCos(turn);
            var at = new Vector3(0.17f - far * 0.03f, cos * far, sin * far);
            s.Rod(at, at + new Vector3(0, sin * 0.34f, 0.3f * cos), 0.03f, "#6e5a3a", 0.012f, sides: 4);
        }
    }

    /// <summary>A lump of trodden earth and straw.</summary>
    public static void Soil(Sculptor s)
    {
        s.Ball(new(0.1f, 0, 0), new(0.3f, 0.56f, 0.6f), "#4f3a28", "#7a5b3d", rough: 0.16f, detail: 3);
        s.Ball(new(0.22f, 0.22f, -0.3f), new(0.2f, 0.26f, 0.28f), "#4f3a28", "#7a5b3d", rough: 0.16f);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.3f);
            var foot = new Vector3(0.3f, cos * 0.3f, sin * 0.32f);
            s.Rod(foot, foot + new Vector3(0.16f, 0.3f * sin, 0.34f * cos), 0.025f, Straw, sides: 4);
        }
    }

    public static void NewShoe(Sculptor s) => Shoe(s, "#cfd8e3", "#8d97a6", Iron);

    public static void WornShoe(Sculptor s) => Shoe(s, "#916a4c", "#6d4c36", "#463226");

    public static void NewNail(Sculptor s) => Nail(s, "#e3e9f0", Steel);

    public static void WornNail(Sculptor s) => Nail(s, "#a97b57", "#8a6a50");

    private static void Shoe(Sculptor s, string metal, string groove, string hole)
    {
        const int Pieces = 30;
        for (int i = 0; i < Pieces; i++)
        {
            Vector3 from = OnShoe(-142 + 284f * i / Pieces), to = OnShoe(-142 + 284f * (i + 1) / Pieces), middle = (from + to) / 2;
            float turn = MathF.Atan2((to - from).Y, -(to - from).Z), length = Vector3.Distance(from, to);
            s.Within(Matrix4x4.CreateRotationX(turn) * Matrix4x4.CreateTranslation(middle), () =>
            {
                s.Block(Vector3.Zero, new(0.24f, 0.56f, length * 1.28f), metal, 0.05f);
                if (i is > 2 and < Pieces - 3)
                    s.Block(new(0.105f, -0.02f, 0), new(0.05f, 0.15f, length * 1.2f), groove, 0);
            });
        }

        // As many as the game has nails.
        foreach (float turn in new[] { -108f, -76f, -44f, 44f, 76f, 108f })
            s.Rod(OnShoe(turn), OnShoe(turn) + new Vector3(0.14f, 0, 0), 0.1f, hole, sides: 8);
    }

    /// <summary>The head looks out of the shoe, the shank goes into the horn.</summary>
    private static void Nail(Sculptor s, string head, string shank)
    {
        s.Block(new(0.05f, 0, 0), new(0.16f, 0.28f, 0.22f), head, 0.05f);
        s.Rod(new(0, 0, 0), new(-0.95f, 0, 0), 0.075f, shank, 0.02f, sides: 6);
    }

    /// <param name="turn">Degrees from the toe.</param>
    private static Vector3 OnShoe(float turn)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
        return new Vector3(0, -1.78f * cos, 1.7f * sin);
    }

    private static Vector2[] Outline(float size) => [.. Enumerable.Range(0, 36).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 36);
        return new Vector2(MathF.Min(-2.16f * cos, 1.62f), 2.06f * sin * (1 + 0.06f * cos)) * size;
    })];

    private static RoundCone Cone(Vector3 from, Vector3 to, float radius, float endRadius) =>
        new() { Start = from, End = to, StartRadius = radius, EndRadius = endRadius, Blend = radius * 0.4f };
}
