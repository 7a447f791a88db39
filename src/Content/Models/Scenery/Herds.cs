using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Animals that graze beside a course, a few in one model.</summary>
public static class Herds
{
    public static void Sheep(Sculptor s)
    {
        for (int i = 0; i < 6; i++)
        {
            s.At(new(i * 5 % 4 * 1.7f - 2.5f, 0, i * 2.1f - 5), i * 77, () =>
            {
                s.Ball(new(0, 0.62f, 0), new(0.52f, 0.36f, 0.34f), "#d9d2c2", "#fbf7ee", rough: 0.08f);
                s.Ball(new(0.58f, i % 2 == 0 ? 0.4f : 0.8f, 0), new(0.18f, 0.13f, 0.11f), "#4a4241", detail: 1);
                Legs(s, 0.32f, 0.15f, 0.4f, 0.05f, "#4a4241");
            });
        }
    }

    public static void Giraffes(Sculptor s)
    {
        foreach (var (z, turn, size) in new[] { (-3f, 20f, 1f), (2.5f, 160f, 0.85f) })
        {
            s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(0, 0, z), () =>
            {
                s.Ball(new(0, 2.3f, 0), new(1, 0.55f, 0.42f), "#d59a4e", "#e8b866");
                s.Rod(new(0.7f, 2.4f, 0), new(1.6f, 4.7f, 0), 0.34f, "#e0ac58", 0.17f);
                s.Ball(new(1.85f, 4.75f, 0), new(0.42f, 0.19f, 0.17f), "#d59a4e", detail: 1);
                foreach (float side in new[] { -0.1f, 0.1f })
                    s.Rod(new(1.62f, 4.85f, side), new(1.58f, 5.15f, side), 0.04f, "#7d5330", sides: 4);
                Legs(s, 0.62f, 0.24f, 2.1f, 0.12f, "#e0b76d");
                for (int i = 0; i < 16 && s.Level == 0; i++)
                {
                    // Patches on body and neck.
                    float side = i % 2 == 0 ? 1 : -1;
                    var spot = i < 10 ? new Vector3(i / 2 * 0.36f - 0.72f, 2.35f + 0.16f * (i / 2 % 2), side * 0.36f) : new(0.95f + (i - 10) / 2 * 0.25f, 3 + (i - 10) / 2 * 0.62f, side * 0.19f);
                    s.Ball(spot, new(0.16f, 0.15f, 0.09f), "#9b5f2e", detail: 1);
                }
            });
        }
    }

    public static void Elephants(Sculptor s)
    {
        foreach (var (z, turn, size) in new[] { (-3.4f, 10f, 1f), (1.6f, -20f, 0.6f) })
        {
            s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(0, 0, z), () =>
            {
                s.Ball(new(0, 2, 0), new(1.7f, 1.1f, 0.95f), "#7f8085", "#9a9aa0");
                s.Ball(new(1.8f, 2.5f, 0), new(0.75f, 0.75f, 0.6f), "#7f8085", "#9a9aa0");
                s.Rod(new(2.4f, 2.4f, 0), new(2.75f, 1.2f, 0), 0.26f, "#85868b", 0.17f);
                s.Rod(new(2.75f, 1.2f, 0), new(2.65f, 0.4f, 0), 0.17f, "#85868b", 0.1f);
                foreach (float side in new[] { -1f, 1f })
                {
                    s.Ball(new(1.45f, 2.45f, side * 0.75f), new(0.5f, 0.75f, 0.1f), "#8d8a8f", detail: 2);
                    s.Rod(new(2.2f, 2, side * 0.3f), new(2.95f, 1.7f, side * 0.38f), 0.08f, "#f4eddc", 0.02f, sides: 6);
                }

                Legs(s, 1, 0.5f, 1.7f, 0.33f, "#7b7c81");
            });
        }
    }

    public static void Kangaroos(Sculptor s)
    {
        const string Fur = "#b07a4e";
        foreach (var (z, turn, size) in new[] { (-2f, 30f, 1f), (0.4f, 140f, 0.85f), (2.4f, -50f, 1.05f) })
        {
            s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(0, 0, z), () =>
            {
                s.Rod(new(-0.1f, 0.6f, 0), new(0.2f, 1.25f, 0), 0.3f, Fur, 0.15f);
                s.Ball(new(-0.1f, 0.55f, 0), new(0.33f, 0.35f, 0.27f), Fur, "#c9976a");
                s.Ball(new(0.32f, 1.45f, 0), new(0.2f, 0.12f, 0.1f), Fur, detail: 1);
                s.Rod(new(-0.3f, 0.4f, 0), new(-1.15f, 0.08f, 0), 0.14f, Fur, 0.05f);
                foreach (float side in new[] { -0.07f, 0.07f })
                {
                    s.Rod(new(0.22f, 1.5f, side), new(0.16f, 1.75f, side * 1.4f), 0.05f, Fur, 0.02f, sides: 5);
                    s.Rod(new(0.25f, 1.1f, side * 2), new(0.42f, 0.85f, side * 2), 0.05f, Fur, sides: 5);
                    s.Block(new(0.15f, 0.07f, side * 2.6f), new(0.6f, 0.1f, 0.1f), Fur);
                }
            });
        }
    }

    public static void Cattle(Sculptor s)
    {
        string[] coats = ["#8c5334", "#3c3331", "#e9e0d0", "#a66a3e"];
        for (int i = 0; i < 4; i++)
        {
            s.At(new(i * 3 % 4 * 1.6f - 2, 0, i * 3 - 4.5f), i * 95 + 20, () =>
            {
                s.Ball(new(0, 1, 0), new(0.95f, 0.46f, 0.4f), coats[i]);
                s.Ball(new(1.1f, i % 2 == 0 ? 0.75f : 1.2f, 0), new(0.3f, 0.2f, 0.17f), coats[i], detail: 1);
                s.Ball(new(1.33f, i % 2 == 0 ? 0.7f : 1.15f, 0), new(0.1f, 0.12f, 0.13f), "#e2b9a2", detail: 1);
                Legs(s, 0.62f, 0.22f, 0.8f, 0.09f, coats[i]);
            });
        }
    }

    private static void Legs(Sculptor s, float along, float across, float height, float thick, string colour)
    {
        foreach (float x in new[] { -along, along })
        {
            foreach (float z in new[] { -across, across })
                s.Rod(new(x, 0, z), new(x, height, z), thick * 0.8f, colour, thick, sides: 6);
        }
    }
}
