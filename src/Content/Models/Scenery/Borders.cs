/*
 * Builds strips of planting around the origin, with pieces set out along z in loops whose index
 * also picks colours, sizes and offsets, so a strip comes out the same at each call. The sculptor
 * passed in carries the state: its Level decides how much is drawn, 0 being the richest. The
 * methods that sway set its Wind before their first shape, since the shapes that follow are meant
 * to take it, and leave it set on return.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>What grows along the inner rail: 8 m along z each, and so low that cameras inside see the hooves over it.</summary>
public static class Borders
{
    public static void Flowers(Sculptor s)
    {
        int blooms = s.Level switch { 0 => 32, 1 => 10, _ => 0 };
        // Fewer blooms are drawn from level 1 on, so each is 1.7 times as large to keep the strip
        // looking full.
        float size = s.Level == 0 ? 1 : 1.7f;
        s.Wind = Nature.Sway(0.2f, 0.08f);
        // Without blooms, from level 2 on, the leaf mounds take the petal colours themselves; i *
        // 4 / 5 gives 0, 0, 1, 2, 3, close to the bands of the blooms below.
        for (int i = 0; i < 5; i++)
            s.Ball(new(0, 0.08f, i * 1.6f - 3.2f), new(0.42f, 0.3f, 1.05f), DarkLeaf, s.Level < 2 ? LightLeaf : i * 4 / 5 % 2 == 0 ? Petal : OtherPetal, rough: 0.08f, detail: 1);
        for (int i = 0; i < blooms; i++)
        {
            // Steps of 0.618, cut to their fraction, scatter the blooms without visible rows: i =
            // 0 gives -0.38 and i = 1 gives 0.09. The height below falls with the square of this,
            // from 0.4 in the middle to 0.23 at the edge.
            float across = (i * 0.618f % 1 - 0.5f) * 0.76f;
            s.Ball(new(across, 0.4f - across * across * 1.2f, ((i + 0.5f) / blooms - 0.5f) * 7.8f), new Vector3(0.115f, 0.08f, 0.115f) * size, i * 4 / blooms % 2 == 0 ? Petal : OtherPetal, detail: 0);
        }
    }

    /// <summary>Clipped square, with a gap in the middle.</summary>
    public static void Hedge(Sculptor s)
    {
        foreach (float z in new[] { -2f, 2f })
        {
            s.Block(new(0, 0.3f, z), new(0.78f, 0.6f, 3.7f), "#5c9c4c", 0.14f);
            s.Block(new(0, 0.56f, z), new(0.84f, 0.2f, 3.76f), "#86c05a", 0.09f);
        }
    }

    /// <summary>Bushes clipped round, some of them in bloom.</summary>
    public static void RoundBushes(Sculptor s)
    {
        for (int i = 0; i < 6; i++)
        {
            // i * 3 % 4 runs 0, 3, 2, 1, 0, 3, so neighbours differ in size, from 0.42 to 0.69.
            float size = 0.42f + 0.09f * (i * 3 % 4);
            s.Ball(new(0.08f * (i % 3 - 1), size * 0.25f, i * 1.36f - 3.4f), new(size, size * 0.8f, size), i % 3 == 1 ? DarkLeaf : Petal, i % 3 == 1 ? LightLeaf : OtherPetal, rough: 0.04f);
        }
    }

    public static void Lavender(Sculptor s)
    {
        s.Wind = Nature.Sway(0.2f, 0.06f);
        for (int i = 0; i < 7; i++)
            s.Ball(new(0, 0.28f, i * 1.14f - 3.42f), new(0.46f, 0.42f, 0.66f), "#6f8a5c", "#a98fdc", rough: 0.1f, detail: i % 2 + 1);
    }

    /// <summary>Tall grass in tufts; plumes or flowers stand above some kinds.</summary>
    public static void Grass(Sculptor s, string foot, string tip, string? plume = null)
    {
        s.Wind = Nature.Sway(0.1f, 0.16f);
        for (int tuft = 0; tuft < 6; tuft++)
        {
            var middle = new Vector3(0.16f * (tuft % 2 * 2 - 1), 0, tuft * 1.36f - 3.4f);
            int blades = s.Level == 0 ? 13 : 6;
            for (int i = 0; i < blades; i++)
            {
                // About 137 degrees between blades keeps them from lining up; adding the tuft's
                // index turns each tuft differently.
                var (sin, cos) = MathF.SinCos(i * 2.4f + tuft);
                var outward = new Vector3(cos, 0, sin);
                var side = new Vector3(-sin, 0, cos) * (s.Level == 0 ? 0.07f : 0.13f);
                s.Leaf(middle - side, middle + side, middle + outward * (0.25f + 0.06f * (i % 5)) + Vector3.UnitY * (0.55f + 0.09f * (i * 3 % 5)), Vector3.UnitY + outward * 0.4f, foot, tip);
            }

            for (int i = 0; i < 4 && plume != null; i++)
            {
                // Steps of 2.1 make nearly a third of a circle, so the fourth plume stands almost
                // over the first, but 0.21 higher.
                var (sin, cos) = MathF.SinCos(i * 2.1f + tuft);
                var head = middle + new Vector3(0.3f * cos, 0.9f + 0.07f * i, 0.3f * sin);
                s.Leaf(middle + new Vector3(0.02f, 0, 0), middle - new Vector3(0.02f, 0, 0), head, Vector3.UnitY, foot, plume);
                s.Ball(head, new(0.055f, 0.2f, 0.055f), plume, detail: 1);
            }
        }
    }

    /// <summary>Pots of clay with flowers, and agaves between them.</summary>
    public static void Pots(Sculptor s)
    {
        for (int i = 0; i < 6; i++)
        {
            var place = new Vector3(0, 0, i * 1.36f - 3.4f);
            if (i % 3 == 1)
            {
                // Scaling comes before moving; the other way round the place along the strip would
                // shrink too.
                s.Within(Matrix4x4.CreateScale(0.7f) * Matrix4x4.CreateTranslation(place), () => TreesOfTheWorld.Agave(s));
                continue;
            }

            s.Rod(place, place + new Vector3(0, 0.42f, 0), 0.22f, "#c8643c", 0.34f, sides: 9);
            s.Ball(place + new Vector3(0, 0.55f, 0), new(0.4f, 0.26f, 0.4f), i % 2 == 0 ? Petal : OtherPetal, rough: 0.1f);
        }
    }

    /// <summary>Low stones with a little green between them.</summary>
    public static void Stones(Sculptor s)
    {
        for (int i = 0; i < 6; i++)
        {
            float size = 0.3f + 0.1f * (i * 3 % 4);
            s.Ball(new(0.12f * (i % 3 - 1), size * 0.2f, i * 1.36f - 3.4f), new(size * 1.1f, size * 0.7f, size * 1.3f), "#b5663f", "#d68a58", rough: 0.14f, detail: 1);
        }
    }
}
