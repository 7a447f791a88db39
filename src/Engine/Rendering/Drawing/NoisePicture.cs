namespace Engine.Rendering.Drawing;

/// <summary>
/// A picture that repeats without a seam: soft patches in red, one die roll for each pixel in green, and in blue how high
/// clouds are heaped up.
/// </summary>
internal static class NoisePicture
{
    private const int Size = 256;

    public static readonly Texture Shared = Make();

    private static Texture Make()
    {
        byte[] pixels = new byte[Size * Size * 4];
        for (int y = 0; y < Size; y++)
        {
            for (int x = 0; x < Size; x++)
            {
                float sum = 0f, weight = 0.5f;
                for (int cells = 4; cells <= 64; cells *= 2, weight *= 0.5f)
                    sum += Smooth(x, y, cells) * weight;
                int at = ((y * Size) + x) * 4;
                pixels[at] = (byte)Math.Clamp((((sum / 0.97f) - 0.5f) * 1.7f + 0.5f) * 255f, 0f, 255f);
                pixels[at + 1] = (byte)(Dice(x, y, 99) * 255f);
                pixels[at + 2] = (byte)Math.Clamp(Heaps(x, y) * 255f, 0f, 255f);
                pixels[at + 3] = 255;
            }
        }
        return new Texture(Size, Size, pixels) { Name = "noise", Repeat = true, Mipmaps = true };
    }

    /// <summary>Large soft shapes with balls of three sizes on them. The lowest and highest are cut, for finer steps between.</summary>
    private static float Heaps(int x, int y) =>
        (Smooth(x, y, 6) * 0.75f) + (Smooth(x, y, 12) * 0.5f) + (Balls(x, y, 12) * 0.37f) + (Balls(x, y, 22) * 0.2f) + (Balls(x, y, 48) * 0.1f) - 0.67f;

    /// <summary>How high balls stand out at a place, of which there is one in each cell, somewhere and of some size.</summary>
    private static float Balls(int x, int y, int cells)
    {
        float across = x * cells / (float)Size, up = y * cells / (float)Size, highest = 0f;
        for (int i = 0; i < 9; i++)
        {
            int column = (int)across + (i % 3) - 1, row = (int)up + (i / 3) - 1;
            float Roll(int seed) => Dice((column + cells) % cells, (row + cells) % cells, cells + seed);
            float size = 0.55f + (0.45f * Roll(9));
            float right = column + 0.2f + (0.6f * Roll(7)) - across, above = row + 0.2f + (0.6f * Roll(8)) - up;
            float away = ((right * right) + (above * above)) / (0.9f * size * size);
            if (away < 1f)
                highest = MathF.Max(highest, MathF.Sqrt(1f - away) * size);
        }
        return highest;
    }

    private static float Smooth(int x, int y, int cells)
    {
        float across = x * cells / (float)Size, up = y * cells / (float)Size;
        int left = (int)across, low = (int)up;
        float u = Ease(across - left), v = Ease(up - low);
        float Corner(int dx, int dy) => Dice((left + dx) % cells, (low + dy) % cells, cells);
        return float.Lerp(float.Lerp(Corner(0, 0), Corner(1, 0), u), float.Lerp(Corner(0, 1), Corner(1, 1), u), v);
    }

    private static float Ease(float t) => t * t * (3f - (2f * t));

    private static float Dice(int x, int y, int seed)
    {
        uint hash = ((uint)x * 374761393u) + ((uint)y * 668265263u) + ((uint)seed * 2246822519u);
        hash = (hash ^ (hash >> 13)) * 1274126177u;
        return ((hash ^ (hash >> 16)) & 0xFFFF) / 65535f;
    }
}
