using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>What stands close to the track and rushes past: hedges, houses, tents, water, and who looks on from the meadow.</summary>
public static class Wayside
{
    /// <summary>10 m of clipped hedge along z.</summary>
    public static void LongHedge(Sculptor s)
    {
        for (int i = 0; i < 5; i++)
            s.Ball(new(0, 0.33f, i * 2 - 4), new(0.55f, 0.92f, 1.25f), DarkLeaf, LightLeaf, rough: 0.06f, detail: i % 2 + 1);
    }

    /// <summary>A row of little flags on a line between two poles, 14 m along z.</summary>
    public static void Bunting(Sculptor s)
    {
        string[] colours = [Red, Yellow, Blue];
        foreach (float z in new[] { -7f, 7f })
        {
            s.Rod(new(0, RaceCourse.InGround, z), new(0, 4.2f, z), 0.07f, White, sides: 6);
            s.Ball(new(0, 4.25f, z), new(0.12f), Yellow, detail: 1);
        }

        s.Wind = place => (4.2f - place.Y) * 0.16f;
        for (int i = 0; i < 18; i++)
        {
            float z = i * 0.76f - 6.46f, height = 3.3f + 0.017f * z * z;
            s.Leaf(new(0, height, z - 0.3f), new(0, height, z + 0.3f), new(0, height - 0.68f, z), Vector3.UnitX, colours[i % 3], colours[i % 3]);
        }
    }

    /// <summary>A small house: planks, plaster or stone, and the roof of its country.</summary>
    public static void Cottage(Sculptor s, string wall, string roof, float rise = 2.2f, bool isTimbered = false)
    {
        s.House(5.5f, 8, 3.1f, rise, wall, roof);
        s.Door(new(2.8f, 0, 0.4f), 1.1f, 2.1f, roof);
        s.Window(new(2.8f, 1.7f, -2.2f));
        s.Window(new(2.8f, 1.7f, 2.6f));
        if (!isTimbered || s.Level > 0)
            return;
        foreach (float z in new[] { -3.2f, -1.1f, 1.4f, 3.6f })
            s.Block(new(2.78f, 1.55f, z), new(0.1f, 3.1f, 0.16f), DarkTimber, 0);
        s.Block(new(2.78f, 2.75f, 0), new(0.1f, 0.16f, 8), DarkTimber, 0);
        s.Block(new(2.78f, 0.9f, 0), new(0.08f, 0.14f, 8), DarkTimber, 0);
    }

    /// <summary>A house of trunks that lie on each other.</summary>
    public static void LogCabin(Sculptor s)
    {
        Cottage(s, "#a9713f", GreenRoof, 2.6f);
        for (int i = 0; i < 8 && s.Level == 0; i++)
            s.Rod(new(2.72f, 0.2f + i * 0.4f, -4.2f), new(2.72f, 0.2f + i * 0.4f, 4.2f), 0.2f, i % 2 == 0 ? "#b57d49" : "#a36c3c", sides: 6);
        s.Block(new(-1, 4.8f, 2.4f), new(0.9f, 2.4f, 0.9f), DarkStone);
    }

    /// <summary>Cubes with flat roofs on each other, each in another bright colour.</summary>
    public static void BrightHouses(Sculptor s)
    {
        string[] walls = ["#f0a04b", "#5bb5c4", "#ef7f8c", "#f4d35e", "#7cc28a", "#b08ad0"];
        for (int i = 0; i < 6; i++)
        {
            float up = i > 3 ? 3.1f : 0, z = i > 3 ? (i - 4) * 5 - 2.6f : i * 4.3f - 6.5f;
            s.Block(new(-i % 2, up + 1.6f, z), new(5, 3.2f, 4.2f), walls[i]);
            s.Block(new(-i % 2, up + 3.25f, z), new(5.3f, 0.2f, 4.5f), White);
            s.Block(new(2.52f - i % 2, up + 1.7f, z + 0.9f), new(0.1f, 1.1f, 1), Glass);
            s.Block(new(2.52f - i % 2, up + 1.1f, z - 0.9f), new(0.1f, 2.1f, 0.95f), White);
        }
    }

    /// <summary>A round hut of clay under a high roof of straw.</summary>
    public static void Hut(Sculptor s)
    {
        foreach (var (x, z, size) in new[] { (0f, -3.2f, 1f), (-1.2f, 3f, 0.8f) })
        {
            s.At(new(x, 0, z), 0, () =>
            {
                s.Rod(Vector3.Zero, new(0, 2.1f * size, 0), 2.3f * size, "#b9824f", sides: 14);
                s.Rod(new(0, 1.9f * size, 0), new(0, 4.4f * size, 0), 3.1f * size, Straw, 0.15f, sides: 14);
                s.Block(new(2.26f * size, 0.9f * size, 0), new(0.2f, 1.8f * size, size), Dark);
            });
        }
    }

    /// <summary>Wooden walls and a tiled roof with lifted corners.</summary>
    public static void TiledHouse(Sculptor s) => Landmarks.Pavilion(s, new(0, 0.4f, 0), 5.5f, 10, 3, "#54616a");

    /// <summary>Two red posts and two beams.</summary>
    public static void RedGate(Sculptor s)
    {
        const string Lacquer = "#d8452f";
        foreach (float z in new[] { -2.2f, 2.2f })
            s.Rod(new(0, 0, z), new(0, 5.2f, z * 0.92f), 0.26f, Lacquer, 0.22f, sides: 9);
        s.Block(new(0, 4, 0), new(0.3f, 0.36f, 5.6f), Lacquer);
        s.Block(new(0, 5.25f, 0), new(0.5f, 0.42f, 6.8f), Lacquer);
        s.Block(new(0, 5.55f, 0), new(0.7f, 0.2f, 7.3f), Dark);
    }

    /// <summary>A white tent with a pointed roof, for tea and cake.</summary>
    public static void Tent(Sculptor s)
    {
        foreach (float z in new[] { -3.1f, 3.1f })
        {
            s.Block(new(0, 1.3f, z), new(5.4f, 2.6f, 5.6f), White);
            s.Block(new(2.72f, 1.1f, z), new(0.1f, 2.2f, 2), "#8f8878");
            s.Hip(new(0, 2.5f, z), new(3), new(0.08f), 2.4f, White);
            s.Block(new(2.9f, 2.5f, z), new(0.16f, 0.4f, 6), Red);
            s.Rod(new(0, 4.8f, z), new(0, 5.8f, z), 0.04f, White, sides: 4);
            s.Leaf(new(0, 5.8f, z), new(0, 5.4f, z), new(0, 5.6f, z + 0.8f), Vector3.UnitX, Red, Red);
        }
    }

    /// <summary>A wheel of many blades on a mast of iron, which draws water for the cattle.</summary>
    public static void WindPump(Sculptor s)
    {
        for (int i = 0; i < 4; i++)
        {
            var corner = new Vector3(i is 0 or 3 ? 1 : -1, 0, i < 2 ? 1 : -1);
            s.Rod(corner * 1.2f, new(0, 9, 0), 0.08f, Steel, 0.06f, sides: 4);
        }

        s.Rod(new(0.6f, 9, 0), new(0.75f, 9, 0), 0.35f, Iron, sides: 8);
        for (int i = 0; i < 14; i++)
        {
            s.Within(Matrix4x4.CreateRotationX(i * MathF.Tau / 14) * Matrix4x4.CreateTranslation(0.7f, 9, 0), () =>
                s.Block(new(0, 1.2f, 0), new(0.05f, 1.5f, 0.36f), i % 7 == 0 ? Red : Steel, 0));
        }

        s.Block(new(-1.7f, 9, 0), new(1.5f, 1, 0.05f), Red, 0);
        s.Rod(new(0.6f, 9, 0), new(-1.2f, 9, 0), 0.06f, Iron, sides: 4);
        s.Rod(new(2.6f, 0, 0), new(2.6f, 0.9f, 0), 1.5f, "#b9c2c4", sides: 14);
    }

    /// <summary>A lake of 130 by 26 m with a pale shore; it lies flat on the lawn.</summary>
    public static void Lake(Sculptor s)
    {
        for (int ring = 0; ring < 3; ring++)
        {
            string colour = new[] { "#dcc99c", "#6cb6d6", "#58a6cd" }[ring];
            float grow = new[] { 1.5f, 0, -4 }[ring];
            const int Corners = 36;
            Vector3 Shore(int i)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
                float wide = 1 + 0.12f * MathF.Sin(i * 0.7f * MathF.Tau / Corners * 10);
                return new((13 * wide + grow) * cos, 0.03f + ring * 0.03f, (65 * wide + grow) * MathF.Sign(sin) * MathF.Pow(MathF.Abs(sin), 0.7f));
            }

            for (int i = 0; i < Corners; i += 2)
                s.Patch(new(0, 0.03f + ring * 0.03f, 0), Shore(i), Shore(i + 1), Shore((i + 2) % Corners), colour);
        }
    }

    /// <summary>Small boats with sails.</summary>
    public static void Boats(Sculptor s)
    {
        foreach (var (x, z, sail) in new[] { (0f, -16f, Red), (3f, 0f, White), (-3f, 14f, Yellow) })
        {
            s.Ball(new(x, 0.25f, z), new(0.7f, 0.4f, 2), Timber, White);
            s.Rod(new(x, 0.3f, z), new(x, 5, z), 0.06f, DarkTimber, sides: 5);
            s.Leaf(new(x, 0.9f, z - 0.1f), new(x, 0.9f, z - 2), new(x, 4.8f, z - 0.1f), Vector3.UnitX, sail, sail);
            s.Leaf(new(x, 0.9f, z + 0.1f), new(x, 0.9f, z + 1.6f), new(x, 4.4f, z + 0.1f), Vector3.UnitX, White, White);
        }
    }

    /// <summary>Drives beside the field and films it. The front is x.</summary>
    public static void CameraCar(Sculptor s)
    {
        s.Block(new(0, 0.75f, 0), new(4.3f, 0.7f, 1.8f), White, 0.16f);
        s.Block(new(0.55f, 1.35f, 0), new(1.7f, 0.7f, 1.6f), Glass, 0.14f);
        s.Block(new(0.5f, 1.74f, 0), new(1.5f, 0.12f, 1.5f), White, 0.05f);
        s.Block(new(0, 0.78f, 0), new(4.36f, 0.16f, 1.84f), Red, 0.05f);
        s.Block(new(2.1f, 0.82f, 0), new(0.16f, 0.2f, 1.5f), "#fff3c4");
        foreach (float x in new[] { -1.35f, 1.4f })
        {
            foreach (float z in new[] { -0.85f, 0.85f })
            {
                s.Rod(new(x, 0.38f, z - 0.12f), new(x, 0.38f, z + 0.12f), 0.4f, Dark, sides: 14);
                s.Rod(new(x, 0.38f, z - 0.14f), new(x, 0.38f, z + 0.14f), 0.2f, Steel, sides: 10);
            }
        }

        // A man behind his camera on the open back, which looks across at the runners.
        s.Rod(new(-1.3f, 1.1f, 0), new(-1.3f, 2.1f, 0), 0.07f, Iron, sides: 6);
        s.Block(new(-1.3f, 2.25f, 0.15f), new(0.4f, 0.36f, 0.8f), Iron);
        s.Rod(new(-1.3f, 2.25f, 0.5f), new(-1.3f, 2.25f, 0.85f), 0.14f, Dark, sides: 10);
        s.Rod(new(-1.3f, 1, -0.5f), new(-1.3f, 1.95f, -0.45f), 0.2f, Blue, 0.22f);
        s.Ball(new(-1.3f, 2.2f, -0.42f), new(0.14f, 0.17f, 0.14f), "#dba077", Dark);
        s.Rod(new(-1.1f, 1.85f, -0.4f), new(-1.2f, 2.15f, 0), 0.06f, Blue, sides: 5);
    }
}
