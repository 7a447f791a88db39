/*
 * Packs small drawings into one texture by placing them left to right on horizontal shelves. Add
 * looks for a shelf of suitable height, opens a new one below the others if none fits, and uploads
 * the pixels there. Room is not given back, so a page only fills up.
 */
using Engine.Rendering.Drawing;
using Raylib_cs;
using SkiaSharp;

namespace Engine.Rendering.Painting;

/// <summary>One large texture that small drawings share, so that a whole screen is drawn in one go.</summary>
internal sealed unsafe class AtlasPage : IDisposable
{
    // Free pixels between drawings keep their smoothed edges apart.
    private const int Gap = 2;

    private readonly uint _texture;
    private readonly List<(int Top, int Height, int Used)> _shelves = [];
    /// <summary>
    /// First row below all shelves.
    /// </summary>
    private int _bottom;

    public AtlasPage(int width, int height)
    {
        Width = width;
        Height = height;
        // Zeros make the gaps transparent, since Add uploads no pixels for them.
        byte[] clear = new byte[width * height * 4];
        fixed (byte* data = clear)
            _texture = Rlgl.LoadTexture(data, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        var texture = new Texture2D { Id = _texture, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
        CardMemory.MarkChanged();
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Finds room and copies the drawing there; null when the page is full.</summary>
    public AtlasPart? Add(SKBitmap drawing)
    {
        int width = drawing.Width + Gap, height = drawing.Height + Gap;
        int best = -1;
        for (int i = 0; i < _shelves.Count; i++)
        {
            var (_, high, used) = _shelves[i];
            // A shelf may be somewhat too tall, but not so much that it wastes room: height 20
            // accepts shelves from 20 to 34. Among those the lowest wins.
            bool fits = high >= height && high <= (height * 3 / 2) + 4 && Width - used >= width;
            if (fits && (best < 0 || high < _shelves[best].Height))
                best = i;
        }
        if (best < 0)
        {
            if (_bottom + height > Height || width > Width)
                return null;
            _shelves.Add((_bottom, height, 0));
            _bottom += height;
            best = _shelves.Count - 1;
        }
        var (top, shelfHeight, at) = _shelves[best];
        // Tuples are copied out of the list, so the new position must be written back.
        _shelves[best] = (top, shelfHeight, at + width);
        Rlgl.UpdateTexture(_texture, at, top, drawing.Width, drawing.Height, PixelFormat.UncompressedR8G8B8A8, (void*)drawing.GetPixels());
        return new(_texture, Width, Height, at, top, drawing.Width, drawing.Height);
    }

    public void Dispose() => Rlgl.UnloadTexture(_texture);
}
