/*
 * Builds plants, stones, water and hills from a few balls, rods and leaves handed to a Sculptor.
 * Its Wind holds a function from place to amount of sway that applies to the parts added after it
 * is set, so the order of calls matters: Trunk clears it for the wood, then a tree sets its own
 * from Sway before the crown. Grove and Meadow place such models with At. Variety comes from
 * arithmetic on loop indices, not from chance, so a model comes out the same whenever it is built
 * at the same Level.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Trees, bushes, grass, flowers, rocks and hills.</summary>
public static class Nature
{
    public static void Oak(Sculptor s)
    {
        Trunk(s, 2.6f, 0.24f);
        // Added while Trunk's null wind still holds, so the branch stands as still as the trunk.
        // It ends inside the second ball of leaves, which hides the tip.
        s.Rod(new(0, 1.8f, 0), new(0.5f, 2.9f, 0.5f), 0.12f, Bark, 0.06f, sides: 6);
        s.Wind = Sway(2, 0.05f);
        s.Ball(new(0, 3.7f, 0), new(1.75f, 1.45f, 1.7f), DarkLeaf, LightLeaf, rough: 0.09f);
        s.Ball(new(0.8f, 3.1f, 0.9f), new(1.05f, 0.85f, 1.05f), DarkLeaf, LightLeaf, rough: 0.09f);
        s.Ball(new(-0.7f, 3.2f, -1), new(1.1f, 0.9f, 1), DarkLeaf, LightLeaf, rough: 0.09f);
        s.Ball(new(-0.3f, 4.7f, 0.4f), new(1.05f, 0.8f, 1.05f), Leaf, LightLeaf, rough: 0.09f);
    }

    public static void Poplar(Sculptor s)
    {
        Trunk(s, 1.8f, 0.17f);
        // The crown begins at 4 - 2.9 = 1.1, below the 1.5 where sway sets in: its lower edge
        // keeps still around the trunk, while the top at 6.9 moves by 5.4 * 0.04, about 0.22.
        s.Wind = Sway(1.5f, 0.04f);
        s.Ball(new(0, 4, 0), new(0.95f, 2.9f, 0.95f), DarkLeaf, LightLeaf, rough: 0.07f);
        s.Ball(new(0.2f, 2.5f, 0.25f), new(0.85f, 1.2f, 0.85f), DarkLeaf, Leaf, rough: 0.07f);
    }

    public static void Pine(Sculptor s)
    {
        Trunk(s, 1.4f, 0.2f);
        s.Wind = Sway(1.5f, 0.03f);
        for (int i = 0; i < 4; i++)
        {
            // Cones are 1.7 tall but only 1.05 apart, so each hides the tip of the one below. The
            // first spans 1.1 to 2.8 with radius 1.55 and covers the trunk's end at 1.4; the last
            // ends at 5.95 with radius 0.56.
            float height = 1.1f + i * 1.05f, radius = 1.55f - i * 0.33f;
            s.Rod(new(0, height, 0), new(0, height + 1.7f, 0), radius, i % 2 == 0 ? "#37755a" : "#418468", 0.05f, sides: 9);
        }
    }

    public static void Blossom(Sculptor s)
    {
        Trunk(s, 1.9f, 0.16f);
        s.Rod(new(0, 1.3f, 0), new(0.2f, 2.2f, -0.6f), 0.08f, Bark, 0.05f, sides: 6);
        s.Wind = Sway(1.5f, 0.05f);
        s.Ball(new(0, 2.8f, 0.1f), new(1.3f, 1, 1.3f), "#e888a4", "#ffd3dc", rough: 0.1f);
        s.Ball(new(0.3f, 2.4f, -0.9f), new(0.8f, 0.6f, 0.75f), "#e888a4", "#ffd3dc", rough: 0.1f);
        s.Ball(new(-0.6f, 2.4f, 0.7f), new(0.8f, 0.65f, 0.8f), "#e888a4", "#ffd3dc", rough: 0.1f);
    }

    public static void Bush(Sculptor s)
    {
        s.Wind = Sway(0, 0.03f);
        // Wide where they meet the ground: a ball that only touches it seems to float.
        s.Ball(new(0, 0.32f, 0), new(0.7f, 0.65f, 0.7f), DarkLeaf, LightLeaf, rough: 0.1f);
        s.Ball(new(0.35f, 0.22f, 0.45f), new(0.45f, 0.46f, 0.45f), DarkLeaf, LightLeaf, rough: 0.1f, detail: 1);
        s.Ball(new(-0.1f, 0.2f, -0.55f), new(0.45f, 0.44f, 0.4f), DarkLeaf, LightLeaf, rough: 0.1f, detail: 1);
    }

    public static void Rock(Sculptor s)
    {
        s.Ball(new(0, 0.2f, 0), new(0.6f, 0.42f, 0.5f), DarkStone, Stone, rough: 0.16f);
        s.Ball(new(0.5f, 0.08f, 0.4f), new(0.28f, 0.2f, 0.26f), DarkStone, Stone, rough: 0.16f, detail: 1);
    }

    /// <summary>A tuft for the meadow, cheap enough to be there a hundred times.</summary>
    public static void Grass(Sculptor s) => Grass(s, blades: 7);

    private static void Grass(Sculptor s, int blades)
    {
        s.Wind = Sway(0, 0.25f);
        for (int i = 0; i < blades; i++)
        {
            // Steps of 2.4 radians, about 137 degrees, keep blades from lining up. The remainder
            // runs 0, 3, 1, 4, 2, so neighbours differ in size, between 0.16 and 0.24.
            float turn = i * 2.4f, size = 0.16f + 0.02f * (i * 3 % 5);
            var outward = new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn));
            var side = new Vector3(-outward.Z, 0, outward.X) * 0.022f;
            var foot = outward * 0.05f;
            s.Leaf(foot - side, foot + side, foot + outward * size * 0.5f + Vector3.UnitY * size, Vector3.UnitY + outward * 0.3f, "#7fb150", "#a8d36a");
        }
    }

    public static void Flowers(Sculptor s, string petal)
    {
        // Must come first: it also sets the wind that stems and heads then sway with.
        Grass(s, blades: 4);
        for (int i = 0; i < 3; i++)
        {
            float turn = i * 2.1f;
            var head = new Vector3(0.11f * MathF.Cos(turn), 0.2f + 0.035f * i, 0.11f * MathF.Sin(turn));
            // The stem is a single leaf upside down: its wide edge is at the head and its point on
            // the ground, nearer the middle than the head.
            s.Leaf(head - new Vector3(0.007f, 0, 0), head + new Vector3(0.007f, 0, 0), new(head.X * 0.6f, 0, head.Z * 0.6f), Vector3.UnitY, Leaf, Leaf);
            // They lean outwards, each to its own side: one of them always shows its face, from above as from the grass.
            s.Within(Matrix4x4.CreateRotationZ(-0.6f) * Matrix4x4.CreateRotationY(-turn) * Matrix4x4.CreateTranslation(head), () => Blossom(s, petal));
        }
    }

    private static void Blossom(Sculptor s, string petal)
    {
        const int Petals = 5;
        for (int i = 0; i < Petals; i++)
        {
            // A petal reaches 0.4 of a step to either side, 57.6 of its 72 degrees, which leaves a
            // gap to the next. The rim lies 0.014 above the centre, so the flower is a shallow
            // cup.
            Vector3 Edge(float side) => new(0.052f * MathF.Cos((i + side) * MathF.Tau / Petals), 0.014f, 0.052f * MathF.Sin((i + side) * MathF.Tau / Petals));
            s.Leaf(Edge(-0.4f), Edge(0.4f), Vector3.Zero, Vector3.UnitY, petal, petal);
        }

        if (s.Level == 0)
            s.Ball(new(0, 0.013f, 0), new(0.016f, 0.01f, 0.016f), Yellow, detail: 0);
    }

    /// <summary>A handful of trees in one model, for woods that cost little.</summary>
    public static void Grove(Sculptor s)
    {
        s.At(new(0, 0, 0), 0, () => Oak(s));
        s.At(new(-3.5f, 0, 4.2f), 70, () => Oak(s));
        s.At(new(2.8f, 0, 4.6f), 0, () => Poplar(s));
        s.At(new(-4.2f, 0, -2.4f), 0, () => Pine(s));
        s.At(new(2.2f, 0, -4.8f), 140, () => Oak(s));
        s.At(new(-1.4f, 0, -6.6f), 0, () => Poplar(s));
        s.At(new(3.9f, 0, 0.7f), 20, () => Bush(s));
    }

    /// <summary>8 by 8 m of tufts and a few flowers, to be strewn over a lawn.</summary>
    public static void Meadow(Sculptor s)
    {
        // Places depend on the index alone, so the 10 tufts of the coarser levels stand just where
        // the first 10 of the 34 do.
        int tufts = s.Level == 0 ? 34 : 10;
        for (int i = 0; i < tufts; i++)
        {
            // A low-discrepancy spread: no clumps, no rows.
            var place = new Vector3((i * 0.7549f % 1 - 0.5f) * 8, 0, (i * 0.5698f % 1 - 0.5f) * 8);
            s.At(place, i * 77, () =>
            {
                // Flowers fall on 2, 8, 14, 20, 26 and 32. White is tested first and takes 2, 14
                // and 26, though 26 would pass for pink too; 8 is pink, 20 and 32 are yellow.
                if (i % 6 == 2)
                    Flowers(s, i % 12 == 2 ? White : i % 18 == 8 ? Pink : "#f6d860");
                else
                    Grass(s);
            });
        }
    }

    /// <summary>Water between stones and reeds, about 5 by 3.6 m.</summary>
    public static void Pond(Sculptor s)
    {
        s.Ball(new(0, -0.06f, 0), new(2, 0.09f, 2.75f), Sand, rough: 0.05f, detail: 3);
        s.Rod(new(0, 0, 0), new(0, 0.05f, 0), 1.55f, "#6fc3e2", sides: 20);
        s.Ball(new(0, 0.02f, 0), new(1.65f, 0.05f, 2.35f), "#5fb6da", "#9fe0ef", detail: 3);
        for (int i = 0; i < 11; i++)
        {
            // Eleven steps of 0.61 radians go once around, on an ellipse just outside the water's
            // 1.65 by 2.35. Stones reach half their size below ground.
            float turn = i * 0.61f, size = 0.14f + 0.05f * (i * 3 % 4);
            s.Ball(new(1.72f * MathF.Cos(turn), size * 0.3f, 2.4f * MathF.Sin(turn)), new(size * 1.3f, size * 0.8f, size), DarkStone, Stone, rough: 0.12f, detail: 1);
        }

        for (int i = 0; i < 3; i++)
            s.Rod(new(0.5f - 0.6f * i, 0.07f, 1.1f - 0.5f * i), new(0.5f - 0.6f * i, 0.085f, 1.1f - 0.5f * i), 0.17f, "#5c9c4a", sides: 9);
        s.Ball(new(0.5f, 0.13f, 1.1f), new(0.08f, 0.06f, 0.08f), Pink, White, detail: 1);

        // Set after ground, water and stones, so that it moves just the reeds that follow.
        s.Wind = Sway(0.1f, 0.12f);
        for (int i = 0; i < 12; i++)
        {
            float turn = 2.2f + i * 0.11f, height = 0.75f + 0.12f * (i * 5 % 4);
            var foot = new Vector3(1.5f * MathF.Cos(turn), 0, 2.2f * MathF.Sin(turn));
            var side = new Vector3(0.02f, 0, 0.045f);
            var tip = foot + new Vector3(0.1f * MathF.Cos(i * 2), height, 0.1f * MathF.Sin(i * 2));
            s.Leaf(foot - side, foot + side, tip, Vector3.UnitX, "#5f9a45", "#9ccb62");
            // Picks reeds 0, 3, 6 and 9, which happen to have the four different heights from 0.75
            // to 1.11.
            if (i % 3 == 0)
                s.Rod(tip - new Vector3(0, 0.22f, 0), tip, 0.035f, Bark, sides: 5);
        }
    }

    /// <summary>A low rise in a meadow, 14 m across.</summary>
    public static void Knoll(Sculptor s) => s.Ball(new(0, -0.55f, 0), new(7, 1.6f, 7), "#7fb05c", "#8fbf68", rough: 0.03f, detail: 2);

    /// <summary>One step of a trodden path, 3 m along x; laid with some overlap they make a way.</summary>
    public static void Path(Sculptor s) => s.Ball(new(0, -0.04f, 0), new(1.9f, 0.07f, 0.95f), "#d9c294", "#dfcaa0", rough: 0.06f, detail: 2);

    /// <summary>Far background: a row of soft hills, 120 m wide and seen only from the front.</summary>
    public static void Hills(Sculptor s)
    {
        // The centres lie below ground, so just the caps show, 11, 8 and 14 m high. They overlap
        // along z and leave no gap in the ridge.
        s.Ball(new(-10, -6, -38), new(22, 17, 34), "#8bb573", "#a9cf8a", rough: 0.03f);
        s.Ball(new(-6, -7, 2), new(20, 15, 30), "#7fab6c", "#9fc882", rough: 0.03f);
        s.Ball(new(-14, -6, 40), new(24, 20, 32), "#8bb573", "#a9cf8a", rough: 0.03f);
    }

    /// <summary>
    /// Starts 0.1 below ground, and the two rods overlap between 0.35 and 0.4, where the flared
    /// foot has narrowed to the width of the stem. Callers set Wind afterwards, or their leaves
    /// stand still too.
    /// </summary>
    internal static void Trunk(Sculptor s, float height, float radius)
    {
        s.Wind = null;
        s.Rod(new(0, -0.1f, 0), new(0, 0.4f, 0), radius * 1.6f, Bark, radius * 1.05f);
        s.Rod(new(0, 0.35f, 0), new(0, height, 0), radius * 1.05f, Bark, radius * 0.7f);
    }

    /// <summary>
    /// Sway(2, 0.05f) gives 0 up to a height of 2 and 0.085 at 3.7. Without the Max, places below
    /// the start would swing the opposite way.
    /// </summary>
    internal static Func<Vector3, float> Sway(float from, float perMetre) => place => Math.Max(0, place.Y - from) * perMetre;
}
