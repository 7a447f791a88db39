using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Canvas.Text;
using SkiaSharp;

namespace Engine.Rendering.Painting;

/// <summary>A drawing in the atlas, and where its own zero point lies in it, in pixels.</summary>
internal readonly record struct Baked(AtlasPart Part, float OriginX, float OriginY);

/// <summary>Draws letters, icons and boxes once at the size in which they are shown, and keeps them on the graphics card.</summary>
internal sealed class Baker : IDisposable
{
    private const int PageSide = 2048;
    private const int Gap = 4;

    /// <summary>Places between two pixels at which a letter is drawn for its own, so that spacing stays even.</summary>
    private const int Steps = 4;

    private readonly FontFiles _fonts = FontFiles.Use();
    private readonly List<AtlasPage> _pages = [];
    private readonly Dictionary<GlyphKey, Baked?> _glyphs = [];
    private readonly Dictionary<IconKey, Baked?> _icons = [];
    private readonly Dictionary<BoxKey, Baked> _boxes = [];
    private readonly Dictionary<Sprite, SKPicture> _pictures = [];
    private Baked? _white;
    private readonly BakerRoom _room = new();

    private readonly record struct GlyphKey(int Face, ushort Index, int Size, int Stroke, int Step);

    private readonly record struct IconKey(Sprite Sprite, int Width, int Height, int Gray);

    private readonly record struct BoxKey(BoxStyle Style, int Width, int Height, int Scale, int Gray);

    /// <summary>A small white area, for plain colours.</summary>
    public AtlasPart White => (_white ??= Draw(4, 4, static canvas => canvas.Clear(SKColors.White))).Part with { IsPlain = true };

    /// <summary>A white letter, or its outline of a certain width, that starts at a part of a pixel. Null for one without ink.</summary>
    public Baked? Glyph(FontGlyph glyph, float size, float stroke, float fraction)
    {
        var key = new GlyphKey(glyph.Face, glyph.Index, (int)MathF.Round(size * 4f), (int)MathF.Round(stroke * 4f), (int)(fraction * Steps) % Steps);
        if (_glyphs.TryGetValue(key, out var known))
            return known;

        using var path = _fonts.Outline(glyph, key.Size / 4f);
        if (path is null || path.IsEmpty)
            return _glyphs[key] = null;
        float reach = (key.Stroke / 4f) + 1f;
        var bounds = path.Bounds;
        int left = (int)MathF.Floor(bounds.Left - reach), top = (int)MathF.Floor(bounds.Top - reach);
        int width = (int)MathF.Ceiling(bounds.Right + reach + 1f) - left, height = (int)MathF.Ceiling(bounds.Bottom + reach) - top;
        var baked = Draw(width, height, canvas =>
        {
            canvas.Translate(-left + (key.Step / (float)Steps), -top);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
            if (key.Stroke > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = key.Stroke / 2f;
                paint.StrokeJoin = SKStrokeJoin.Round;
            }
            canvas.DrawPath(path, paint);
        });
        return _glyphs[key] = baked with { OriginX = -left, OriginY = -top };
    }

    /// <summary>An icon at a size in pixels, with some of its colour taken out. Null if its drawing can't be read.</summary>
    public Baked? Icon(Sprite sprite, int width, int height, float gray)
    {
        var key = new IconKey(sprite, width, height, (int)MathF.Round(gray * 8f));
        if (_icons.TryGetValue(key, out var known))
            return known;
        if (!_pictures.TryGetValue(sprite, out var picture))
        {
            using var data = SKData.CreateCopy(sprite.Drawing!);
            picture = SKPicture.Deserialize(data);
            if (picture is null)
                return _icons[key] = null;
            _pictures[sprite] = picture;
        }
        return _icons[key] = Draw(width, height, canvas =>
        {
            canvas.Scale(width / sprite.Size.X, height / sprite.Size.Y);
            using var filter = Grays(key.Gray);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.DrawPicture(picture, paint);
        });
    }

    /// <summary>A box of a size in pixels with room for its shadow round it; see <see cref="BoxArt.Margin"/>.</summary>
    public Baked Box(BoxStyle style, int width, int height, float pixelsPerUnit, float gray)
    {
        var key = new BoxKey(style, width, height, (int)MathF.Round(pixelsPerUnit * 64f), (int)MathF.Round(gray * 8f));
        if (_boxes.TryGetValue(key, out var known))
            return known;
        int margin = BoxArt.Margin(style, pixelsPerUnit);
        var baked = Draw(width + (2 * margin), height + (2 * margin), canvas =>
        {
            using var filter = Grays(key.Gray);
            using var layer = new SKPaint { ColorFilter = filter };
            if (filter is not null)
                canvas.SaveLayer(layer);
            canvas.Translate(margin, margin);
            BoxArt.Draw(canvas, style, width, height, pixelsPerUnit);
            if (filter is not null)
                canvas.Restore();
        });
        return _boxes[key] = baked with { OriginX = margin, OriginY = margin };
    }

    /// <summary>Starts over when there is no room left, as after many changes of the window's size. Call it between frames.</summary>
    public void MakeRoom()
    {
        if (_room.IsOver(Screen.Width, Screen.Height))
            Clear();
    }

    public void Dispose()
    {
        Clear();
        foreach (var picture in _pictures.Values)
            picture.Dispose();
        _pictures.Clear();
    }

    private static SKColorFilter? Grays(int eighths) => eighths > 0 ? SKColorFilter.CreateColorMatrix(BoxArt.Grays(eighths / 8f)) : null;

    private void Clear()
    {
        foreach (var page in _pages)
            page.Dispose();
        _pages.Clear();
        _room.Clear();
        _glyphs.Clear();
        _icons.Clear();
        _boxes.Clear();
        _white = null;
    }

    private Baked Draw(int width, int height, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Math.Max(width, 1), Math.Max(height, 1), SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            draw(canvas);
        }
        foreach (var page in _pages)
        {
            if (page.Add(bitmap) is { } part)
                return new(part, 0f, 0f);
        }
        // What would fill most of a page gets one of its own size.
        bool isLarge = bitmap.Width > PageSide / 2 && bitmap.Height > PageSide / 4;
        var added = isLarge ? new AtlasPage(bitmap.Width + Gap, bitmap.Height + Gap) : new AtlasPage(Math.Max(PageSide, bitmap.Width + Gap), Math.Max(PageSide, bitmap.Height + Gap));
        _pages.Add(added);
        _room.Take(added.Width, added.Height);
        return new(added.Add(bitmap)!.Value, 0f, 0f);
    }
}
