using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Fences and the small things that stand about a farm.</summary>
public static class FarmThings
{
    /// <summary>A panel of 3 m with a post at its left end; panels are put in a row along z.</summary>
    public static void Fence(Sculptor s)
    {
        Post(s, -1.5f);
        foreach (float y in new[] { 0.5f, 1 })
            s.Block(new(0.02f, y, 0), new(0.07f, 0.17f, 3), White);
    }

    public static void FencePost(Sculptor s) => Post(s, 0);

    public static void FenceGate(Sculptor s)
    {
        Post(s, -1.5f);
        Post(s, 1.5f);
        foreach (float y in new[] { 0.35f, 0.72f, 1.1f })
            s.Block(new(0, y, 0), new(0.06f, 0.13f, 2.7f), Plank);
        foreach (float z in new[] { -1.3f, 1.3f })
            s.Block(new(0.02f, 0.72f, z), new(0.07f, 0.95f, 0.13f), Plank);
        s.Within(Matrix4x4.CreateRotationX(0.29f) * Matrix4x4.CreateTranslation(0.04f, 0.72f, 0), () =>
            s.Block(Vector3.Zero, new(0.05f, 0.12f, 2.7f), Plank));
    }

    public static void HayBale(Sculptor s)
    {
        s.Block(new(0, 0.3f, 0), new(0.62f, 0.6f, 1.1f), Straw, 0.05f);
        foreach (float z in new[] { -0.3f, 0.3f })
            s.Block(new(0, 0.3f, z), new(0.63f, 0.61f, 0.05f), Red, 0.035f);
    }

    public static void HayRoll(Sculptor s)
    {
        s.Rod(new(0, 0.65f, -0.55f), new(0, 0.65f, 0.55f), 0.66f, Straw, sides: 16);
        s.Rod(new(0, 0.65f, -0.57f), new(0, 0.65f, 0.57f), 0.42f, DarkStraw, sides: 14);
        s.Rod(new(0, 0.65f, -0.59f), new(0, 0.65f, 0.59f), 0.2f, Straw, sides: 10);
    }

    public static void Trough(Sculptor s)
    {
        s.Block(new(0, 0.42f, 0), new(0.7f, 0.5f, 1.9f), Timber, 0.06f);
        s.Block(new(0, 0.64f, 0), new(0.54f, 0.08f, 1.72f), "#7cc7e6", 0.02f);
        foreach (float z in new[] { -0.7f, 0.7f })
            s.Block(new(0, 0.15f, z), new(0.8f, 0.3f, 0.16f), DarkTimber);
    }

    public static void Jump(Sculptor s)
    {
        foreach (float side in new[] { -1f, 1f })
        {
            s.Block(new(0, 0.6f, side * 1.3f), new(0.12f, 1.2f, 0.12f), White);
            s.Block(new(0, 0.06f, side * 1.3f), new(0.7f, 0.12f, 0.12f), White);
        }

        for (int i = 0; i < 6; i++)
            s.Rod(new(0, 0.75f, -1.26f + i * 0.42f), new(0, 0.75f, -0.84f + i * 0.42f), 0.06f, i % 2 == 0 ? Red : White, sides: 7);
    }

    public static void Signpost(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 1.9f, 0), 0.07f, DarkTimber);
        s.Block(new(0.08f, 1.6f, 0.2f), new(0.07f, 0.34f, 1.2f), Plank, 0.04f);
        s.Block(new(0.08f, 1.15f, -0.15f), new(0.07f, 0.3f, 1), Plank, 0.04f);
    }

    public static void Lamp(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 0.25f, 0), 0.16f, Iron, 0.08f);
        s.Rod(new(0, 0.2f, 0), new(0, 2.7f, 0), 0.05f, Iron);
        s.Rod(new(0, 2.65f, 0), new(0, 3.05f, 0), 0.12f, "#fff0b8", 0.17f, sides: 6);
        s.Rod(new(0, 3.05f, 0), new(0, 3.25f, 0), 0.24f, Iron, 0.03f, sides: 6);
    }

    public static void Windmill(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 5.2f, 0), 1.5f, White, 1, sides: 12);
        s.Rod(new(0, 5.1f, 0), new(0, 6.5f, 0), 1.3f, RedRoof, 0.05f, sides: 12);
        s.Door(new(1.42f, 0, 0), 0.9f, 1.8f, BlueRoof);
        s.Window(new(1.2f, 3.3f, 0), 0.6f, 0.6f);
        s.Rod(new(0.9f, 4.9f, 0), new(1.6f, 4.9f, 0), 0.14f, DarkTimber);
        for (int i = 0; i < 4; i++)
        {
            s.Within(Matrix4x4.CreateRotationX(0.4f + i * MathF.PI / 2) * Matrix4x4.CreateTranslation(1.5f, 4.9f, 0), () =>
            {
                s.Block(new(0, 1.5f, 0), new(0.08f, 3, 0.1f), DarkTimber);
                s.Block(new(0.02f, 1.75f, 0.32f), new(0.04f, 2.3f, 0.56f), Cream);
            });
        }
    }

    private static void Post(Sculptor s, float z)
    {
        s.Block(new(0, 0.6f, z), new(0.15f, 1.26f, 0.15f), White, 0.04f);
        s.Block(new(0, 1.24f, z), new(0.2f, 0.07f, 0.2f), White);
    }
}
