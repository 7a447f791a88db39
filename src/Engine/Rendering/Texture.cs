using SkiaSharp;

namespace Engine.Rendering;

/// <summary>
/// A picture for models and the interface: red, green, blue and alpha bytes (not premultiplied), top row first. It needs no
/// window; the renderer copies it to the graphics card when it is first drawn.
/// </summary>
public class Texture : IDisposable
{
    private byte[] _pixels;

    /// <summary>Four bytes a pixel, or none for a clear picture.</summary>
    public Texture(int width, int height, byte[]? pixels = null)
    {
        if (width <= 0 || height <= 0)
            throw new ArgumentOutOfRangeException(nameof(width), $"A picture of {width} x {height} has no pixels.");
        _pixels = pixels ?? new byte[width * height * 4];
        if (_pixels.Length != width * height * 4)
            throw new ArgumentException($"{width} x {height} pixels take {width * height * 4} bytes, not {_pixels.Length}.", nameof(pixels));
        Width = width;
        Height = height;
    }

    private protected Texture(int width, int height, bool onCardOnly)
    {
        _ = onCardOnly;
        _pixels = [];
        Width = width;
        Height = height;
    }

    public string Name { get; set; } = "";
    public int Width { get; }
    public int Height { get; }

    /// <summary>Call <see cref="MarkChanged"/> after writing to it.</summary>
    public virtual byte[] Pixels => _pixels;

    /// <summary>Small copies for a picture that is seen from afar; off for pictures of the interface.</summary>
    public bool Mipmaps { get; init; }

    /// <summary>The picture goes on past its edges instead of stretching its last row.</summary>
    public bool Repeat { get; init; }

    public bool IsDisposed { get; private set; }

    internal int Version { get; private set; }

    /// <summary>The copy on the graphics card; only the renderer reads it.</summary>
    internal IDisposable? Uploaded { get; set; }

    public void MarkChanged() => Version++;

    /// <summary>Reads PNG, JPEG or WebP; null when the bytes are none of these.</summary>
    /// <param name="file">The bytes of the file.</param>
    /// <param name="name">For messages.</param>
    /// <param name="isSurface">It will repeat over a large surface.</param>
    public static Texture? Decode(byte[] file, string name = "", bool isSurface = false)
    {
        var info = SKBitmap.DecodeBounds(file).WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul);
        using var bitmap = info.IsEmpty ? null : SKBitmap.Decode(file, info);
        return bitmap is null ? null : new Texture(bitmap.Width, bitmap.Height, bitmap.Bytes) { Name = name, Mipmaps = isSurface, Repeat = isSurface };
    }

    public unsafe byte[] ToPng()
    {
        var info = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        fixed (byte* pixels = Pixels)
        {
            using var pixmap = new SKPixmap(info, (nint)pixels);
            using var data = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 4));
            return data?.ToArray() ?? throw new InvalidOperationException($"{this} can't be written as PNG.");
        }
    }

    public void SavePng(string path)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllBytes(path, ToPng());
    }

    /// <summary>Gives its memory back. Whatever still shows it becomes clear.</summary>
    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        Uploaded?.Dispose();
        Uploaded = null;
        _pixels = [];
        GC.SuppressFinalize(this);
    }

    public override string ToString() => $"picture '{Name}' {Width} x {Height}";
}
