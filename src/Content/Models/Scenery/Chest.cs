/*
 * Models a chest from two groups of shapes: the box is made while Bone is 0, the lid and lock
 * while it is 1, so the lid can move on its own. Shapes name a slot where other models give a
 * colour, and a look supplies the colours for those slots.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>The prize chest: painted by slots, so that one model serves all kinds, with a lid that opens.</summary>
public static class Chest
{
    /// <summary>
    /// The order matters: each look lists its four colours in this same order.
    /// </summary>
    public static readonly string[] Slots = ["body", "trim", "lock", "inside"];

    public static readonly Dictionary<string, string[]> Looks = new()
    {
        // Each in the colours of its icon.
        ["straw"] = ["#e2c069", "#a8763a", "#f3c13c", "#fff0c0"],
        ["oak"] = ["#b8743a", "#6f7684", "#f3c13c", "#ffe9a8"],
        ["silver"] = ["#a9b9d6", "#4f9be0", "#f3c13c", "#d5f0ff"],
        ["golden"] = ["#f5ae2c", "#e0484f", "#fff0b0", "#fff3b8"],
        ["champion"] = ["#7440c8", "#f3c13c", "#ffffff", "#e8d4ff"],
    };

    public static void Build(Sculptor s)
    {
        s.Bone = 0;
        s.Block(new(0, 0.24f, 0), new(0.62f, 0.46f, 0.94f), "body", 0.04f);
        s.Block(new(0, 0.05f, 0), new(0.68f, 0.1f, 1), "trim");
        // Its top lies 0.01 above the body's, so it shows once the lid is up.
        s.Block(new(0, 0.455f, 0), new(0.5f, 0.05f, 0.82f), "inside", 0.01f);
        foreach (float z in new[] { -0.44f, 0.44f })
            s.Block(new(0, 0.25f, z), new(0.67f, 0.44f, 0.09f), "trim");

        // Set before the lid's first shape; whatever follows, the lock included, belongs to the
        // lid.
        s.Bone = 1;
        for (int i = 0; i < 5; i++)
        {
            float turn = (i + 0.5f) * MathF.PI / 5;
            var middle = new Vector3(0.29f * MathF.Cos(turn), 0.5f + 0.2f * MathF.Sin(turn), 0);
            // Planks lie on a half ellipse at 18, 54, 90, 126 and 162 degrees. The formula gives 0
            // at 90, so the middle plank lies flat, and tilts the outer ones by about 62 degrees.
            s.Within(Matrix4x4.CreateRotationZ(turn * 0.86f + 0.22f - MathF.PI / 2) * Matrix4x4.CreateTranslation(middle), () =>
            {
                s.Block(Vector3.Zero, new(0.2f, 0.06f, 0.94f), "body", 0.02f);
                foreach (float z in new[] { -0.44f, 0.44f })
                    s.Block(new(0, 0.01f, z), new(0.21f, 0.08f, 0.09f), "trim", 0.02f);
            });
        }

        foreach (float z in new[] { -0.45f, 0.45f })
            s.At(new(0, 0.48f, z), 90, () => s.Plate([new(0, -0.3f), new(0.16f, -0.24f), new(0.23f, 0), new(0.16f, 0.24f), new(0, 0.3f)], -0.03f, 0.03f, "body"));
        s.Block(new(0.34f, 0.47f, 0), new(0.07f, 0.22f, 0.2f), "lock", 0.03f);
    }
}
