namespace Engine.Rendering.Drawing;

/// <summary>A picture that repeats without a seam: soft clouds in red, one die roll for each pixel in green.</summary>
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
                pixels[at + 3] = 255;
            }
        }
        return new Texture(Size, Size, pixels) { Name = "noise", Repeat = true, Mipmaps = true };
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
