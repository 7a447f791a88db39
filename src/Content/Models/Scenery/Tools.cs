using System.Numerics;
using Fernhoof.Content.Models.Shapes;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Things that the player takes in hand; true to size, with the grip towards -x.</summary>
public static class Tools
{
    public static void Bucket(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 0.32f, 0), 0.13f, Blue, 0.18f, sides: 14);
        s.Rod(new(0, 0.29f, 0), new(0, 0.33f, 0), 0.19f, White, sides: 14);
        s.Rod(new(0, 0.315f, 0), new(0, 0.335f, 0), 0.165f, "#8fd3ea", sides: 14);
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.PI / 8);
            s.Rod(new(0, 0.32f + 0.2f * sin, 0.19f * cos), new(0, 0.32f + 0.2f * nextSin, 0.19f * nextCos), 0.01f, Steel, sides: 5);
        }
    }

    public static void FeedingBottle(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0.2f, 0, 0), 0.055f, White, sides: 14);
        s.Rod(new(0.015f, 0, 0), new(0.15f, 0, 0), 0.057f, "#fffdf5", sides: 14);
        s.Rod(new(0.19f, 0, 0), new(0.225f, 0, 0), 0.06f, Blue, 0.05f, sides: 14);
        s.Ball(new(0.235f, 0, 0), new(0.035f, 0.04f, 0.04f), "#e8a86a");
        s.Rod(new(0.24f, 0, 0), new(0.3f, 0, 0), 0.02f, "#e8a86a", 0.012f);
        for (int i = 0; i < 4; i++)
            s.Block(new(0.04f + i * 0.035f, 0.056f, 0), new(0.004f, 0.006f, 0.035f), Blue, 0);
    }

    public static void Hay(Sculptor s)
    {
        s.Ball(new(0, 0.16f, 0), new(0.42f, 0.2f, 0.4f), DarkStraw, Straw, rough: 0.2f);
        for (int i = 0; i < 26; i++)
        {
            float turn = i * 2.4f, lift = 0.1f + 0.02f * (i % 9);
            var outward = new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn));
            var foot = outward * 0.26f + Vector3.UnitY * lift;
            s.Leaf(foot, foot + new Vector3(-outward.Z, 0, outward.X) * 0.025f, foot + outward * 0.24f + Vector3.UnitY * 0.07f, Vector3.UnitY, DarkStraw, "#f4dc8a");
        }
    }

    public static void Rake(Sculptor s)
    {
        Grip(s, -1.3f, 0.2f, 0.018f, Timber);
        s.Rod(new(0.2f, 0, -0.24f), new(0.2f, 0, 0.24f), 0.02f, Iron);
        for (int i = 0; i < 8; i++)
            s.Rod(new(0.2f, 0, -0.23f + i * 0.066f), new(0.23f, -0.12f, -0.23f + i * 0.066f), 0.009f, Iron, 0.004f, sides: 5);
    }

    public static void Sponge(Sculptor s)
    {
        s.Ball(Vector3.Zero, new(0.11f, 0.05f, 0.075f), "#e9a92f", "#ffd45e", rough: 0.09f, detail: 3);
        for (int i = 0; i < 10; i++)
            s.Ball(new(0.08f * MathF.Cos(i * 2.4f), 0.035f, 0.05f * MathF.Sin(i * 2.4f)), new(0.011f, 0.008f, 0.011f), "#c98618", detail: 0);
    }

    public static void WaterSpray(Sculptor s)
    {
        s.Rod(new(-0.02f, -0.16f, 0), new(0, 0, 0), 0.026f, Blue, 0.03f, sides: 10);
        s.Rod(new(-0.04f, 0.01f, 0), new(0.13f, 0.03f, 0), 0.032f, Blue, 0.028f, sides: 10);
        s.Rod(new(0.12f, 0.03f, 0), new(0.17f, 0.035f, 0), 0.034f, Yellow, 0.062f, sides: 14);
        s.Rod(new(0.168f, 0.035f, 0), new(0.176f, 0.035f, 0), 0.052f, Steel, sides: 14);
        s.Rod(new(0.035f, -0.01f, 0), new(0.03f, -0.1f, 0), 0.01f, Yellow, sides: 6);
    }

    public static void Brush(Sculptor s)
    {
        s.Block(new(0, 0.03f, 0), new(0.2f, 0.035f, 0.09f), Timber, 0.015f);
        s.Block(new(0, 0, 0), new(0.18f, 0.045f, 0.075f), Cream, 0.004f);
        s.Block(new(0, 0.055f, 0), new(0.06f, 0.02f, 0.11f), Red, 0.008f);
    }

    public static void Hammer(Sculptor s)
    {
        Grip(s, -0.26f, 0.04f, 0.016f, Timber);
        s.Rod(new(0.05f, -0.055f, 0), new(0.05f, 0.03f, 0), 0.024f, Iron, 0.02f, sides: 10);
        s.Rod(new(0.05f, -0.07f, 0), new(0.05f, -0.05f, 0), 0.03f, Steel, sides: 12);
        s.Rod(new(0.05f, 0.02f, 0), new(0.05f, 0.09f, 0), 0.018f, Iron, 0.006f, sides: 6);
    }

    /// <summary>Bones 1 and 2 are its halves.</summary>
    public static void Pliers(Sculptor s)
    {
        foreach (float side in new[] { -1f, 1f })
        {
            s.Bone = side < 0 ? 1 : 2;
            s.Rod(new(-0.3f, 0, side * 0.05f), new(-0.14f, 0, side * 0.042f), 0.016f, Red, sides: 8);
            s.Rod(new(-0.15f, 0, side * 0.042f), new(0, 0, side * 0.008f), 0.012f, Iron, sides: 8);
            s.Rod(new(0, 0, side * -0.008f), new(0.05f, 0, side * -0.035f), 0.014f, Iron, sides: 8);
            s.Rod(new(0.05f, 0, side * -0.035f), new(0.09f, 0, side * -0.004f), 0.014f, Steel, 0.008f, sides: 8);
        }

        s.Bone = 0;
        s.Rod(new(0, -0.018f, 0), new(0, 0.018f, 0), 0.02f, Steel, sides: 10);
    }

    public static void HoofPicker(Sculptor s)
    {
        s.Clay([Cone(new(-0.15f, 0, 0), new(-0.03f, 0, 0), 0.016f, 0.013f)], 0.004f, 160, Red);
        s.Rod(new(-0.03f, 0, 0), new(0.04f, 0.005f, 0), 0.006f, Steel, sides: 6);
        s.Rod(new(0.04f, 0.005f, 0), new(0.06f, -0.03f, 0), 0.006f, Steel, 0.003f, sides: 6);
    }

    /// <summary>A rasp for the hoof's edge.</summary>
    public static void TrimTool(Sculptor s)
    {
        Grip(s, -0.2f, -0.04f, 0.017f, Timber);
        s.Block(new(0.12f, 0, 0), new(0.32f, 0.008f, 0.045f), Steel, 0.003f);
        for (int i = 0; i < 12; i++)
            s.Block(new(-0.02f + i * 0.025f, 0.005f, 0), new(0.006f, 0.004f, 0.04f), Iron, 0);
    }

    public static void NewHorseshoe(Sculptor s) => Horseshoe(s, "#cdd5df", Iron);

    public static void OldHorseshoe(Sculptor s) => Horseshoe(s, "#8a6a50", "#54402f");

    public static void NewNail(Sculptor s) => Nail(s, Steel);

    public static void OldNail(Sculptor s) => Nail(s, "#8a6a50");

    /// <summary>A lifted foot seen from below: the sole looks up, the toe along x.</summary>
    public static void Hoof(Sculptor s)
    {
        s.Clay([Cone(new(-0.01f, -0.05f, 0), new(-0.03f, -0.25f, 0), 0.052f, 0.04f), Cone(new(0, -0.03f, 0), new(0.005f, -0.06f, 0), 0.06f, 0.05f)], 0.008f, 500, "#9a4f24");
        s.Rod(new(0.005f, -0.045f, 0), new(0.01f, 0.035f, 0), 0.056f, "#5b4d42", 0.072f, sides: 22);
        s.Rod(new(0.01f, 0.03f, 0), new(0.01f, 0.038f, 0), 0.064f, "#cdb99a", sides: 22);
        s.Clay([Cone(new(-0.045f, 0.028f, 0), new(0.035f, 0.036f, 0), 0.018f, 0.004f)], 0.004f, 160, "#8a7560");
    }

    public static void Bubble(Sculptor s)
    {
        s.Ball(Vector3.Zero, new(0.06f), "#d8f1fa", White);
        s.Ball(new(0.05f, 0.02f, 0.03f), new(0.035f), "#d8f1fa", White);
        s.Ball(new(-0.04f, 0.03f, -0.03f), new(0.04f), "#d8f1fa", White);
    }

    public static void Carrot(Sculptor s)
    {
        s.Rod(new(-0.02f, 0, 0), new(0.17f, 0, 0), 0.028f, "#f2822e", 0.004f, sides: 10);
        s.Ball(new(-0.02f, 0, 0), new(0.014f, 0.028f, 0.028f), "#f2822e");
        for (int i = 0; i < 5; i++)
            s.Leaf(new(-0.03f, 0, -0.006f), new(-0.03f, 0, 0.006f), new(-0.12f, 0.05f * MathF.Sin(i * 1.3f), 0.05f * MathF.Cos(i * 1.3f)), Vector3.UnitY, Leaf, LightLeaf);
    }

    public static void Apple(Sculptor s)
    {
        s.Ball(Vector3.Zero, new(0.04f, 0.036f, 0.04f), "#c4303a", "#f0685a");
        s.Rod(new(0, 0.03f, 0), new(0.006f, 0.055f, 0), 0.003f, DarkTimber, sides: 4);
        s.Leaf(new(0, 0.04f, 0), new(0.006f, 0.045f, 0.004f), new(0.03f, 0.055f, 0.01f), Vector3.UnitY, Leaf, LightLeaf);
    }

    private static void Horseshoe(Sculptor s, string metal, string holes)
    {
        const int Pieces = 16;
        static Vector3 At(float share)
        {
            float turn = float.DegreesToRadians(-140 + 280 * share);
            return new Vector3(MathF.Cos(turn) * 0.068f, 0, MathF.Sin(turn) * 0.058f);
        }

        for (int i = 0; i < Pieces; i++)
        {
            Vector3 from = At(i / (float)Pieces), to = At((i + 1f) / Pieces), middle = (from + to) / 2;
            float turn = MathF.Atan2(-(to - from).Z, (to - from).X);
            s.Within(Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(middle), () =>
                s.Block(Vector3.Zero, new(Vector3.Distance(from, to) * 1.2f, 0.011f, 0.022f), metal, 0.003f));
        }

        foreach (float share in new[] { 0.14f, 0.24f, 0.34f, 0.66f, 0.76f, 0.86f })
            s.Rod(At(share), At(share) + new Vector3(0, 0.0065f, 0), 0.0035f, holes, sides: 6);
    }

    private static void Nail(Sculptor s, string metal)
    {
        s.Rod(new(0, -0.045f, 0), Vector3.Zero, 0.0008f, metal, 0.0025f, sides: 6);
        s.Rod(Vector3.Zero, new(0, 0.005f, 0), 0.003f, metal, 0.005f, sides: 8);
    }

    private static void Grip(Sculptor s, float from, float to, float radius, string colour) =>
        s.Rod(new(from, 0, 0), new(to, 0, 0), radius * 1.1f, colour, radius, sides: 10);

    private static RoundCone Cone(Vector3 from, Vector3 to, float radius, float endRadius) =>
        new() { Start = from, End = to, StartRadius = radius, EndRadius = endRadius, Blend = radius * 0.5f };
}
