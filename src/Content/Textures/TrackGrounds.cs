using System.Numerics;
using Engine.Rendering;
using Fernhoof.Content.Models;

namespace Fernhoof.Content.Textures;

/// <summary>Grounds of the race track, 12 m square: across it from left to right, along it from top to bottom.</summary>
public static class TrackGrounds
{
    private const int Size = 512;

    public static IReadOnlyDictionary<string, Func<Texture>> All { get; } = new Dictionary<string, Func<Texture>>
    {
        ["track_turf"] = Turf,
        ["track_sand"] = Sand,
        ["track_road"] = Road,
        ["track_snow"] = Snow,
    };

    // Mown to and fro, with the marks of earlier races.
    private static Texture Turf() => Paint((x, y) =>
    {
        float stripe = Smooth(0.02f, 0.04f, y) - Smooth(0.52f, 0.54f, y);
        var colour = Vector3.Lerp(Hex.Colour("#6da446"), Hex.Colour("#82b856"), stripe);
        float worn = Smooth(0.55f, 0.85f, (0.5f * Noise(x, y, 16, 3)) + (0.5f * Noise(x, y, 40, 4)));
        colour = Vector3.Lerp(colour, Hex.Colour("#93a05c"), worn * 0.3f);
        // Tufts with an edge, and blades that the mower laid along the track: what flies past the eye shows how fast one runs.
        float tuft = Smooth(0.44f, 0.54f, (0.62f * Noise(x, y, 30, 8)) + (0.38f * Noise(x, y, 84, 6)));
        float blades = (0.6f * Noise(x, y, 256, 5, 48)) + (0.4f * Noise(x, y, 170, 7, 28));
        return colour * (0.84f + (0.09f * tuft) + (0.2f * blades));
    });

    // Harrowed along the track, stirred up by hooves.
    private static Texture Sand() => Paint((x, y) =>
    {
        float bend = 0.35f * Noise(x, y, 6, 11);
        float furrow = 0.5f + (0.5f * MathF.Sin(((x * 26f) + bend) * MathF.Tau));
        float stirred = Smooth(0.45f, 0.75f, Noise(x, y, 12, 12));
        var colour = Vector3.Lerp(Hex.Colour("#cfab74"), Hex.Colour("#e4c892"), float.Lerp(furrow, Noise(x, y, 40, 14), stirred));
        return colour * (0.9f + (0.16f * Noise(x, y, 100, 13)));
    });

    // Fibres and waxed grit.
    private static Texture Road() => Paint((x, y) =>
    {
        float furrow = 0.5f + (0.5f * MathF.Sin(((x * 34f) + (0.2f * Noise(x, y, 5, 21))) * MathF.Tau));
        var colour = Vector3.Lerp(Hex.Colour("#93664c"), Hex.Colour("#a87a5c"), (0.45f * furrow) + (0.55f * Noise(x, y, 14, 22)));
        return colour * (0.88f + (0.2f * Noise(x, y, 128, 23)));
    });

    // Thin, so that a little of the ground shows where it was trodden.
    private static Texture Snow() => Paint((x, y) =>
    {
        float trodden = Smooth(0.5f, 0.95f, (0.45f * Noise(x, y, 16, 31)) + (0.55f * Noise(x, y, 48, 32)));
        var colour = Vector3.Lerp(Hex.Colour("#e9eff4"), Hex.Colour("#c9d0cc"), trodden);
        return colour * (0.95f + (0.06f * Noise(x, y, 80, 33)));
    });

    private static Texture Paint(Func<float, float, Vector3> colour)
    {
        byte[] pixels = new byte[Size * Size * 4];
        for (int i = 0; i < Size * Size; i++)
        {
            var seen = Vector3.Clamp(colour((i % Size + 0.5f) / Size, (i / Size + 0.5f) / Size), Vector3.Zero, Vector3.One) * 255f;
            (pixels[i * 4], pixels[(i * 4) + 1], pixels[(i * 4) + 2], pixels[(i * 4) + 3]) = ((byte)seen.X, (byte)seen.Y, (byte)seen.Z, 255);
        }
        return new Texture(Size, Size, pixels);
    }

    /// <summary>Soft spots from 0 to 1, so many to a side, or fewer and longer ones along the track; it repeats itself after the edge.</summary>
    private static float Noise(float x, float y, int cells, int seed, int along = 0)
    {
        int rows = along > 0 ? along : cells;
        x *= cells;
        y *= rows;
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float right = Smooth(0f, 1f, x - left), down = Smooth(0f, 1f, y - top);
        float Spot(int column, int row)
        {
            uint mixed = (uint)((column % cells * 374761393) + (row % rows * 668265263) + (seed * 974634777));
            mixed = (mixed ^ (mixed >> 13)) * 1274126177;
            return (mixed ^ (mixed >> 16)) % 4096 / 4095f;
        }
        return float.Lerp(float.Lerp(Spot(left, top), Spot(left + 1, top), right), float.Lerp(Spot(left, top + 1), Spot(left + 1, top + 1), right), down);
    }

    private static float Smooth(float from, float to, float value)
    {
        float share = Math.Clamp((value - from) / (to - from), 0f, 1f);
        return share * share * (3f - (2f * share));
    }
}
