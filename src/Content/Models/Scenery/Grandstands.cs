/*
 * Builds a stepped stand with its spectators, back wall and roof beams, then lets a roof of the
 * caller's choice be laid over it. Build takes that roof as a delegate and runs it last; the
 * public methods below it have the matching signature. Walls and roofs meet only because they
 * share Top and Width, so a change to either moves the stand and its coverings together. The open
 * front lies towards positive x, the wall towards negative x.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>24 m of steps full of people, under the roof of their country.</summary>
public static class Grandstands
{
    private const int Steps = 7;
    private const float Width = 24;
    /// <summary>
    /// This gives 5.05, one rise above the highest step, which ends at 1.2 + 6 * 0.55 = 4.5. The
    /// 0.55 has to stay equal to Rise in Build, or the wall and roofs no longer follow the steps.
    /// </summary>
    private const float Top = 1.2f + Steps * 0.55f;

    public static void Build(Sculptor s, Action<Sculptor> roof)
    {
        const float Depth = 0.95f, Rise = 0.55f;
        s.Block(new(4.2f, 0.8f, 0), new(0.3f, 1.6f, Width), White);
        s.Block(new(4.38f, 0.85f, 0), new(0.05f, 0.5f, Width - 0.4f), Blue);
        for (int step = 0; step < Steps; step++)
        {
            // Steps climb away from the front: step 0 is 1.2 high at x 3.6, step 6 is 4.5 high at
            // x -2.1. Each block is centred at half its height, so it reaches the ground and
            // leaves no gap beneath the people.
            float height = 1.2f + step * Rise, x = 3.6f - step * Depth;
            s.Block(new(x, height / 2, 0), new(Depth, height, Width), step % 2 == 0 ? "#d9d2c4" : "#cbc3b3");
            People.Row(s, x, height, Width - 1, step);
        }

        s.Block(new(-3.4f, (Top + 3.4f) / 2, 0), new(0.4f, Top + 3.4f, Width), Cream);
        foreach (float z in new[] { -11.6f, -3.9f, 3.9f, 11.6f })
            s.Rod(new(-3.2f, Top + 1, z), new(2.6f, Top + 3.1f, z), 0.14f, White, sides: 6);
        roof(s);
    }

    public static void SlopedRoof(Sculptor s)
    {
        // The slab is tilted about its own centre before it is lifted; the other order would swing
        // it around the ground. The 0.08 radians raise the front edge by about 0.34.
        s.Within(Matrix4x4.CreateRotationZ(0.08f) * Matrix4x4.CreateTranslation(0.1f, Top + 3.3f, 0), () =>
        {
            s.Block(Vector3.Zero, new(8.4f, 0.22f, Width + 1), RedRoof);
            s.Block(new(4.25f, -0.15f, 0), new(0.14f, 0.6f, Width + 1), White);
        });
        for (int i = 0; i < 4; i++)
            s.Flag(new(3.5f, Top + 3.6f, -10.5f + i * 7), 2, new[] { Yellow, Red, Blue, Red }[i]);
    }

    /// <summary>An old stand: white gables in a row and two slender spires.</summary>
    public static void Gables(Sculptor s)
    {
        Eaves(s);
        s.Hip(new(0, Top + 3.4f, 0), new(4.6f, 12.6f), new(0.2f, 10), 2.6f, RedRoof);
        for (int i = 0; i < 3; i++)
            s.Gable(new(4.2f, Top + 3.4f, i * 8 - 8), 5, 2.2f, RedRoof);
        foreach (float z in new[] { -4f, 4f })
        {
            // The shaft ends at Top + 6.9, where the spire begins, and the spire ends at Top +
            // 11.9, just inside the ball.
            s.Block(new(2.4f, Top + 5.6f, z), new(1.5f, 2.6f, 1.5f), White);
            s.Hip(new(2.4f, Top + 6.9f, z), new(1), new(0.05f), 5, RedRoof);
            s.Ball(new(2.4f, Top + 12, z), new(0.16f), Yellow, detail: 1);
        }
    }

    /// <summary>Cloth drawn up to points.</summary>
    public static void Sails(Sculptor s)
    {
        for (int i = 0; i < 3; i++)
        {
            // Feet lie 8.2 apart and each cloth reaches 4.1 to either side, so neighbours meet
            // without a gap.
            var foot = new Vector3(0.3f, Top + 3, i * 8.2f - 8.2f);
            s.Hip(foot, new(5, 4.1f), new(1.6f, 1.4f), 1.3f, White);
            s.Hip(foot + Vector3.UnitY * 1.3f, new(1.6f, 1.4f), new(0.1f, 0.1f), 2.8f, White);
            s.Rod(foot + Vector3.UnitY * 3.8f, foot + Vector3.UnitY * 5.6f, 0.09f, White, sides: 6);
            s.Block(foot + new Vector3(0, 5.2f, 0.6f), new(0.04f, 0.6f, 1.1f), new[] { Red, Yellow, Red }[i], 0);
            s.Block(foot + new Vector3(4.9f, 0, 0), new(0.2f, 0.34f, 8.2f), RedRoof);
        }
    }

    public static void TiledRoof(Sculptor s)
    {
        Eaves(s);
        foreach (float z in new[] { -11.6f, -7f, -2.4f, 2.4f, 7f, 11.6f })
            s.Rod(new(3.9f, 0.5f, z), new(3.9f, Top + 3.2f, z), 0.16f, Red, sides: 8);
        // The lower slope rises 1.2 and ends with the measures that the steeper one starts with.
        // That one rises 2.2 to Top + 6.8, the height of the ridge rod.
        s.Hip(new(0, Top + 3.4f, 0), new(6, 14), new(3, 10.5f), 1.2f, RedRoof);
        s.Hip(new(0, Top + 4.6f, 0), new(3, 10.5f), new(0.2f, 8.6f), 2.2f, RedRoof);
        s.Rod(new(0, Top + 6.8f, -9), new(0, Top + 6.8f, 9), 0.24f, Cream, sides: 6);
        foreach (float z in new[] { -1f, 1f })
            s.Rod(new(4.6f, Top + 3.6f, z * 12.4f), new(6.2f, Top + 4.4f, z * 14.3f), 0.24f, RedRoof, 0.1f, sides: 5);
    }

    /// <summary>Thick straw on wooden posts.</summary>
    public static void StrawRoof(Sculptor s)
    {
        foreach (float z in new[] { -11.6f, -4f, 4f, 11.6f })
            s.Rod(new(3.9f, 0.5f, z), new(3.9f, Top + 3.2f, z), 0.18f, Timber, sides: 7);
        for (int i = 0; i < 3; i++)
        {
            s.Hip(new(0, Top + 2.9f, i * 8 - 8), new(5.4f, 4.7f), new(4.9f, 4.2f), 0.7f, DarkStraw);
            s.Hip(new(0, Top + 3.5f, i * 8 - 8), new(4.9f, 4.2f), new(0.3f, 0.3f), 3.4f, Straw);
        }
    }

    private static void Eaves(Sculptor s) => s.Block(new(0.2f, Top + 3.3f, 0), new(9, 0.25f, Width + 1), White);
}
