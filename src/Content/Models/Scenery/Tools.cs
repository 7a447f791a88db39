/*
 * Draws hand tools, feed and grooming things by adding simple solids to the Sculptor that the
 * caller passes in. Units are metres, and long things lie along x through the origin, so the
 * hand's place depends on these coordinates. Solids overlap on purpose: joints are hidden by
 * pushing one part into the next, and coloured details stand a few millimetres proud of the
 * surface beneath. Nothing is kept here between calls; Pliers also changes the sculptor's current
 * bone and puts it back. Grip and Cone are small helpers for handles.
 */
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
        // The water's top lies 5 mm above the rim's, at 0.335 against 0.33, so the two discs do
        // not share a plane; its smaller radius leaves a white ring of 2.5 cm.
        s.Rod(new(0, 0.315f, 0), new(0, 0.335f, 0), 0.165f, "#8fd3ea", sides: 14);
        // The handle is a half circle of eight short rods in the y-z plane, from z = 0.19 over the
        // top at y = 0.52 to z = -0.19. Each rod ends where the next begins, since both use the
        // angle (i + 1) * 22.5 degrees.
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
        // The milk is 2 mm thicker than the bottle around it, else the white wall would hide it.
        s.Rod(new(0.015f, 0, 0), new(0.15f, 0, 0), 0.057f, "#fffdf5", sides: 14);
        s.Rod(new(0.19f, 0, 0), new(0.225f, 0, 0), 0.06f, Blue, 0.05f, sides: 14);
        s.Ball(new(0.235f, 0, 0), new(0.035f, 0.04f, 0.04f), "#e8a86a");
        s.Rod(new(0.24f, 0, 0), new(0.3f, 0, 0), 0.02f, "#e8a86a", 0.012f);
        for (int i = 0; i < 4; i++)
            s.Block(new(0.04f + i * 0.035f, 0.056f, 0), new(0.004f, 0.006f, 0.035f), Blue, 0);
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
        // Begins inside the nozzle and ends 6 mm in front of it, so that the steel face is seen.
        s.Rod(new(0.168f, 0.035f, 0), new(0.176f, 0.035f, 0), 0.052f, Steel, sides: 14);
        s.Rod(new(0.035f, -0.01f, 0), new(0.03f, -0.1f, 0), 0.01f, Yellow, sides: 6);
    }

    public static void Brush(Sculptor s)
    {
        s.Block(new(0, 0.03f, 0), new(0.2f, 0.035f, 0.09f), Timber, 0.015f);
        // The bristles reach up to y = 0.0225 and the wooden back down to 0.0125, so no gap shows
        // between them.
        s.Block(new(0, 0, 0), new(0.18f, 0.045f, 0.075f), Cream, 0.004f);
        s.Block(new(0, 0.055f, 0), new(0.06f, 0.02f, 0.11f), Red, 0.008f);
    }

    public static void Hammer(Sculptor s)
    {
        // The handle ends at x = 0.04, inside the head, whose axis is at 0.05.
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
            // Shapes take the bone that is set when they are added, so this must come before the
            // half's rods.
            s.Bone = side < 0 ? 1 : 2;
            s.Rod(new(-0.3f, 0, side * 0.05f), new(-0.14f, 0, side * 0.042f), 0.016f, Red, sides: 8);
            s.Rod(new(-0.15f, 0, side * 0.042f), new(0, 0, side * 0.008f), 0.012f, Iron, sides: 8);
            // Here the half changes over to the other side of z = 0. So handle and jaw of one bone
            // lie on opposite sides, and closing the handles closes the jaws.
            s.Rod(new(0, 0, side * -0.008f), new(0.05f, 0, side * -0.035f), 0.014f, Iron, sides: 8);
            s.Rod(new(0.05f, 0, side * -0.035f), new(0.09f, 0, side * -0.004f), 0.014f, Steel, 0.008f, sides: 8);
        }

        // The pin belongs to neither half, and later shapes must not inherit bone 2.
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

    /// <summary>
    /// A handle along x, a tenth thicker at its from end, which callers place towards -x.
    /// </summary>
    private static void Grip(Sculptor s, float from, float to, float radius, string colour) =>
        s.Rod(new(from, 0, 0), new(to, 0, 0), radius * 1.1f, colour, radius, sides: 10);

    private static RoundCone Cone(Vector3 from, Vector3 to, float radius, float endRadius) =>
        new() { Start = from, End = to, StartRadius = radius, EndRadius = endRadius, Blend = radius * 0.5f };
}
