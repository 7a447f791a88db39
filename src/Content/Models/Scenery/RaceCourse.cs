using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>All that stands around the track.</summary>
public static class RaceCourse
{
    /// <summary>4 m of white rail along z, leaning out over the turf towards x.</summary>
    public static void Rail(Sculptor s)
    {
        s.Rod(new(0, 1.15f, -2), new(0, 1.15f, 2), 0.075f, White, sides: 6);
        RailPost(s);
    }

    public static void RailPost(Sculptor s)
    {
        s.Rod(new(-0.35f, 0, 0), new(-0.3f, 0.75f, 0), 0.05f, White, sides: 5);
        s.Rod(new(-0.3f, 0.72f, 0), new(0, 1.13f, 0), 0.05f, White, sides: 5);
    }

    /// <summary>24 m of steps under a roof, full of people in all colours.</summary>
    public static void Grandstand(Sculptor s)
    {
        const int Steps = 7;
        const float Width = 24, Depth = 0.95f, Rise = 0.55f;
        s.Block(new(4.2f, 0.8f, 0), new(0.3f, 1.6f, Width), White);
        s.Block(new(4.38f, 0.85f, 0), new(0.05f, 0.5f, Width - 0.4f), Blue);
        for (int step = 0; step < Steps; step++)
        {
            float height = 1.2f + step * Rise, x = 3.6f - step * Depth;
            s.Block(new(x, height / 2, 0), new(Depth, height, Width), step % 2 == 0 ? "#d9d2c4" : "#cbc3b3");
            Crowd(s, x, height, Width - 1, step);
        }

        float top = 1.2f + Steps * Rise;
        s.Block(new(-3.4f, (top + 3.4f) / 2, 0), new(0.4f, top + 3.4f, Width), Cream);
        foreach (float z in new[] { -11.6f, -3.9f, 3.9f, 11.6f })
            s.Rod(new(-3.2f, top + 1, z), new(2.6f, top + 3.1f, z), 0.14f, White, sides: 6);
        s.Within(Matrix4x4.CreateRotationZ(0.08f) * Matrix4x4.CreateTranslation(0.1f, top + 3.3f, 0), () =>
        {
            s.Block(Vector3.Zero, new(8.4f, 0.22f, Width + 1), RedRoof);
            s.Block(new(4.25f, -0.15f, 0), new(0.14f, 0.6f, Width + 1), White);
        });
        for (int i = 0; i < 4; i++)
            s.Flag(new(3.5f, top + 3.6f, -10.5f + i * 7), 2, new[] { Yellow, Red, Blue, Green }[i]);
    }

    /// <summary>An arch over the finish with a chequered band, as wide as the track.</summary>
    public static void Goal(Sculptor s)
    {
        const float Half = Oval.Width / 2 + 0.6f;
        foreach (float side in new[] { -Half, Half })
        {
            for (int i = 0; i < 5; i++)
                s.Rod(new(0, i, side), new(0, i + 1, side), 0.22f, i % 2 == 0 ? Red : White, sides: 10);
            s.Ball(new(0, 5.25f, side), new(0.38f), Yellow);
        }

        s.Block(new(0, 4.6f, 0), new(0.18f, 0.95f, Half * 2), White);
        int squares = s.Level == 0 ? (int)(Half * 4) : 0;
        for (int i = 0; i < squares; i++)
        {
            for (int row = 0; row < 2; row++)
            {
                if ((i + row) % 2 == 0)
                    s.Block(new(0, 4.42f + row * 0.36f, -Half + 0.25f + i * 0.5f), new(0.22f, 0.36f, 0.5f), Dark, 0);
            }
        }
    }

    /// <summary>The line on the turf under the goal.</summary>
    public static void FinishLine(Sculptor s)
    {
        for (int i = 0; i < Oval.Width; i++)
        {
            for (int row = 0; row < 2; row++)
                s.Block(new(-0.25f + row * 0.5f, 0.01f, -Oval.Width / 2 + 0.5f + i), new(0.5f, 0.02f, 1), (i + row) % 2 == 0 ? Dark : White, 0);
        }
    }

    public static void FurlongPost(Sculptor s)
    {
        for (int i = 0; i < 5; i++)
            s.Rod(new(0, i * 0.55f, 0), new(0, (i + 1) * 0.55f, 0), 0.09f, i % 2 == 0 ? White : Red);
        s.Rod(new(-0.06f, 3.1f, 0), new(0.06f, 3.1f, 0), 0.45f, Red, sides: 16);
        s.Rod(new(-0.09f, 3.1f, 0), new(0.09f, 3.1f, 0), 0.33f, White, sides: 16);
    }

    public static void RedFlag(Sculptor s) => s.Flag(Vector3.Zero, 4, Red);

    public static void YellowFlag(Sculptor s) => s.Flag(Vector3.Zero, 4, Yellow);

    public static void BlueFlag(Sculptor s) => s.Flag(Vector3.Zero, 4, Blue);

    /// <summary>A board beside the track; the game may put a picture on its front.</summary>
    public static void Board(Sculptor s)
    {
        s.Block(new(0, 0.62f, 0), new(0.1f, 0.95f, 5.8f), White);
        s.Block(new(0, 0.62f, 0), new(0.14f, 0.78f, 5.6f), Blue, 0.01f);
        for (int i = 0; i < 5 && s.Level == 0; i++)
            s.At(new(0.09f, 0.58f, -2.2f + i * 1.1f), 0, () => s.ShoeEmblem(0.24f, i % 2 == 0 ? White : Yellow));
    }

    /// <summary>Finish lights on a mast; the lamps are dark, light is the game's.</summary>
    public static void FinishLamp(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 6.5f, 0), 0.12f, Steel, 0.08f);
        s.Block(new(0.1f, 6.7f, 0), new(0.3f, 1.1f, 1.7f), Iron);
        for (int i = 0; i < 6; i++)
            s.Rod(new(0.2f, 6.45f + i / 3 * 0.5f, -0.5f + i % 3 * 0.5f), new(0.3f, 6.45f + i / 3 * 0.5f, -0.5f + i % 3 * 0.5f), 0.2f, "#fff3c4", sides: 8);
    }

    /// <summary>A stall of the starting gate, 0.9 m wide. Bones 1 and 2 are its doors.</summary>
    public static void GateStall(Sculptor s)
    {
        const float Half = 0.44f;
        s.Bone = 0;
        foreach (float side in new[] { -Half, Half })
        {
            s.Block(new(0, 0.95f, side), new(3, 1.3f, 0.06f), GreenRoof);
            s.Block(new(0, 1.72f, side), new(3.1f, 0.12f, 0.1f), White);
            foreach (float x in new[] { -1.5f, 1.5f })
                s.Block(new(x, 1.5f, side), new(0.12f, 3, 0.1f), White);
        }

        s.Block(new(1.5f, 2.95f, 0), new(0.22f, 0.5f, Half * 2), GreenRoof);
        s.Block(new(-1.5f, 3.05f, 0), new(0.16f, 0.16f, Half * 2), White);
        s.Block(new(0, 3.1f, Half), new(3, 0.12f, 0.12f), White);
        foreach (float side in new[] { -1f, 1f })
        {
            s.Bone = side < 0 ? 1 : 2;
            // As high as a horse's chest: heads look out over the doors.
            s.Block(new(1.55f, 0.95f, side * Half * 0.5f), new(0.07f, 1.1f, Half * 0.92f), White);
            s.Block(new(1.59f, 0.95f, side * Half * 0.5f), new(0.05f, 0.8f, Half * 0.66f), Yellow, 0.02f);
        }
    }

    private static void Crowd(Sculptor s, float x, float height, float width, int step)
    {
        string[] shirts = [Red, Blue, Yellow, White, Green, Pink, "#f2934a", "#8d6bc0", "#5cc0c9"];
        string[] skins = ["#f0c29a", "#dba077", "#a8714c", "#7b5138"];
        string[] hair = ["#3a2a22", "#7a4e2c", "#d9a94e", "#2a2a33", "#b5502e"];
        float gap = s.Level == 0 ? 0.66f : 1.3f, size = s.Level == 0 ? 1 : 1.5f;
        int count = (int)(width / gap);
        var before = s.Wind;
        s.Wind = place => Math.Max(0, place.Y - height) * 0.07f;
        for (int i = 0; i < count; i++)
        {
            int pick = (i * 7 + step * 13 + i * i % 5) % 97;
            if (pick % 8 == 0)
                continue;
            float z = -width / 2 + (i + 0.5f + 0.2f * MathF.Sin(pick)) * gap, tall = 0.9f + 0.14f * MathF.Sin(pick * 1.7f);
            s.Ball(new(x, height + 0.42f * tall, z), new Vector3(0.2f, 0.46f * tall, 0.26f) * size, shirts[pick % shirts.Length], detail: s.Level);
            s.Ball(new(x + 0.03f, height + 1.02f * tall, z), new Vector3(0.16f) * size, skins[pick % skins.Length], hair[pick % hair.Length], detail: s.Level);
        }

        s.Wind = before;
    }
}
