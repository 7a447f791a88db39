using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>All that stands around the track.</summary>
public static class RaceCourse
{
    /// <summary>Posts begin there: the meadow lies a little lower than the track.</summary>
    internal const float InGround = -0.2f;

    /// <summary>4 m of white rail along z, leaning out over the turf towards x.</summary>
    public static void Rail(Sculptor s)
    {
        s.Rod(new(0, 1.15f, -2), new(0, 1.15f, 2), 0.075f, RailPaint, sides: 6);
        RailPost(s);
    }

    public static void RailPost(Sculptor s)
    {
        if (s.Level > 1)
        {
            s.Rod(new(-0.33f, InGround, 0), new(0, 1.13f, 0), 0.05f, RailPaint, sides: 3);
            return;
        }

        s.Rod(new(-0.36f, InGround, 0), new(-0.3f, 0.75f, 0), 0.05f, RailPaint, sides: 5);
        s.Rod(new(-0.3f, 0.72f, 0), new(0, 1.13f, 0), 0.05f, RailPaint, sides: 5);
    }

    /// <summary>An arch over the finish with a chequered band, as wide as the track.</summary>
    public static void Goal(Sculptor s)
    {
        const float Half = Oval.Width / 2 + 0.6f;
        foreach (float side in new[] { -Half, Half })
        {
            for (int i = 0; i < 5; i++)
                s.Rod(new(0, i == 0 ? InGround : i, side), new(0, i + 1, side), 0.22f, i % 2 == 0 ? Red : White, sides: 10);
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
            s.Rod(new(0, i == 0 ? InGround : i * 0.55f, 0), new(0, (i + 1) * 0.55f, 0), 0.09f, i % 2 == 0 ? White : Red);
        s.Rod(new(-0.06f, 3.1f, 0), new(0.06f, 3.1f, 0), 0.45f, Red, sides: 16);
        s.Rod(new(-0.09f, 3.1f, 0), new(0.09f, 3.1f, 0), 0.33f, White, sides: 16);
    }

    public static void RedFlag(Sculptor s) => s.Flag(Vector3.Zero, 4, Red);

    public static void YellowFlag(Sculptor s) => s.Flag(Vector3.Zero, 4, Yellow);

    public static void BlueFlag(Sculptor s) => s.Flag(Vector3.Zero, 4, Blue);

    /// <summary>A board beside the track; the game may put a picture on its front.</summary>
    public static void Board(Sculptor s)
    {
        foreach (float foot in new[] { -2.4f, 2.4f })
            s.Block(new(0, 0.1f, foot), new(0.08f, 0.6f, 0.12f), Steel);
        s.Block(new(0, 0.62f, 0), new(0.1f, 0.95f, 5.8f), White);
        s.Block(new(0, 0.62f, 0), new(0.14f, 0.78f, 5.6f), Blue, 0.01f);
        // On both sides: cameras stand behind it too.
        for (int i = 0; i < 10 && s.Level == 0; i++)
            s.At(new(i < 5 ? 0.08f : -0.08f, 0.58f, (-2.2f + i % 5 * 1.1f)), 0, () => s.FlatShoe(0.27f, i % 5 % 2 == 0 ? White : Yellow));
    }

    /// <summary>Finish lights on a mast; the lamps are dark, light is the game's.</summary>
    public static void FinishLamp(Sculptor s)
    {
        s.Rod(new(0, InGround, 0), new(0, 6.5f, 0), 0.12f, Steel, 0.08f);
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
            s.Block(new(1.5f, 1.5f, side), new(0.12f, 3, 0.1f), White);
            // Open above the walls: the player looks in from behind, over his horse.
            s.Block(new(-1.5f, 0.88f, side), new(0.12f, 1.76f, 0.1f), White);
        }

        s.Block(new(1.5f, 2.95f, 0), new(0.22f, 0.5f, Half * 2), GreenRoof);
        foreach (float side in new[] { -1f, 1f })
        {
            s.Bone = side < 0 ? 1 : 2;
            // As high as a horse's chest: heads look out over the doors.
            s.Block(new(1.55f, 0.95f, side * Half * 0.5f), new(0.07f, 1.1f, Half * 0.92f), White);
            s.Block(new(1.59f, 0.95f, side * Half * 0.5f), new(0.05f, 0.8f, Half * 0.66f), Yellow, 0.02f);
        }
    }

    /// <summary>The number on the board over a stall.</summary>
    public static void StallNumber(Sculptor s, int number)
    {
        s.Bone = 0;
        s.Number(new(1.625f, 2.95f, 0), 0.34f, number, White);
    }
}
