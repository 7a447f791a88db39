/*
 * Gives a camera a frame buffer to draw into and hands the result on as an ordinary texture.
 * Callers go through Begin, their own drawing, then Finish; after that Picture can be shown, or
 * Read copies it to main memory. With smoothing, drawing goes to a multisampled buffer and Finish
 * copies that into the one that holds Picture; without it both are the same buffer. Dispose and
 * the finalizer share one path, which queues the card's objects with CardMemory.
 */
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>What a camera draws into: several samples for each pixel, brought together into <see cref="Picture"/>.</summary>
internal sealed unsafe class SceneTarget : IDisposable
{
    private readonly uint _drawn;
    private readonly uint _finished;
    private readonly uint _samples;
    private readonly uint _depth;
    private readonly bool _smooth;
    private bool _isGone;

    /// <summary>
    /// Smoothing needs more than one sample and a card that can do it; otherwise Samples keeps the
    /// number asked for while drawing goes straight into Picture.
    /// </summary>
    public SceneTarget(int width, int height, int samples)
    {
        Width = width;
        Height = height;
        Samples = samples;
        _smooth = samples > 1 && Gl.HasMultisampling;
        uint picture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Picture = new Texture2D { Id = picture, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        Raylib.SetTextureFilter(Picture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(Picture, TextureWrap.Clamp);

        _finished = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(_finished, picture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (_smooth)
        {
            _drawn = Rlgl.LoadFramebuffer();
            _samples = Gl.CreateSamples(width, height, samples, depth: false);
            _depth = Gl.CreateSamples(width, height, samples, depth: true);
            Rlgl.FramebufferAttach(_drawn, _samples, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Renderbuffer, 0);
        }
        else
        {
            // One buffer plays both parts here, so Finish has nothing to copy and Release must
            // unload it once.
            _drawn = _finished;
            _depth = Rlgl.LoadTextureDepth(width, height, true);
        }
        Rlgl.FramebufferAttach(_drawn, _depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        // If this throws, the finalizer still runs for the half-built object and releases what was
        // loaded above.
        if (!Rlgl.FramebufferComplete(_drawn))
            throw new InvalidOperationException($"The graphics card can't draw into {width} x {height} pixels with {samples} samples.");
        CardMemory.Count();
    }

    ~SceneTarget() => Release();

    public int Width { get; }
    public int Height { get; }
    public int Samples { get; }

    /// <summary>Upside down, as everything that the card drew itself: its first row is the lowest.</summary>
    public Texture2D Picture { get; }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_drawn);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Brings the samples together.</summary>
    public void Finish()
    {
        if (_smooth)
        {
            // The copy reads from the first buffer bound here and writes to the second, so
            // swapping them would overwrite the drawing.
            Rlgl.BindFramebuffer(0x8CA8, _drawn);
            Rlgl.BindFramebuffer(0x8CA9, _finished);
            Gl.Copy(0, 0, Width, Height, 0, 0, Width, Height, Gl.ColorBuffer);
        }
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Top row first, alpha divided out.</summary>
    public byte[] Read()
    {
        byte* data = (byte*)Rlgl.ReadTexturePixels(Picture.Id, Width, Height, PixelFormat.UncompressedR8G8B8A8);
        byte[] pixels = new byte[Width * Height * 4];
        int row = Width * 4;
        // Turns the rows over: with a height of 4, row 0 of the result comes from row 3 of the
        // card's data.
        for (int y = 0; y < Height; y++)
            new Span<byte>(data + ((Height - 1 - y) * row), row).CopyTo(pixels.AsSpan(y * row));
        Raylib.MemFree(data);
        for (int i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            if (alpha is 0 or 255)
                continue;
            // Colour 64 at alpha 128 becomes 64 * 255 / 128 = 127. The limit catches colours
            // larger than their alpha, which would otherwise wrap round in the byte.
            for (int part = 0; part < 3; part++)
                pixels[i + part] = (byte)Math.Min(255, pixels[i + part] * 255 / alpha);
        }
        return pixels;
    }

    public void Dispose()
    {
        Release();
        GC.SuppressFinalize(this);
    }

    private void Release()
    {
        if (_isGone)
            return;
        _isGone = true;
        // Copies, so that the queued action holds plain numbers and does not keep this object
        // alive.
        var (drawn, finished, samples, depth, picture, smooth) = (_drawn, _finished, _samples, _depth, Picture.Id, _smooth);
        CardMemory.Add(() =>
        {
            if (smooth)
            {
                // Unloading a frame buffer takes its depth along.
                Rlgl.UnloadFramebuffer(drawn);
                Gl.DeleteSamples(samples);
            }
            _ = depth;
            Rlgl.UnloadFramebuffer(finished);
            Rlgl.UnloadTexture(picture);
        });
    }
}
