using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>
/// The copy of a <see cref="Texture"/> on the graphics card, where colours are multiplied by alpha. Draw it in blend mode
/// <see cref="BlendMode.AlphaPremultiply"/>.
/// </summary>
public sealed unsafe class CardTexture : IDisposable
{
    private readonly uint _id;
    private bool _isGone;
    private int _version;

    private CardTexture(Texture source)
    {
        _version = source.Version;
        UseSpareSlot();
        byte[] pixels = Premultiply(source.Pixels);
        fixed (byte* data = pixels)
            _id = Rlgl.LoadTexture(data, source.Width, source.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        var texture = new Texture2D { Id = _id, Width = source.Width, Height = source.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        if (source.Mipmaps)
            Raylib.GenTextureMipmaps(ref texture);
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(texture, source.Repeat ? TextureWrap.Repeat : TextureWrap.Clamp);
        CardMemory.Count();
        CardMemory.MarkChanged();
    }

    ~CardTexture() => Release();

    /// <summary>
    /// The picture for Raylib to draw, copied to the card when it is new or has changed. A <see cref="RenderTexture"/> that no
    /// camera has drawn yet, and a disposed picture, give a clear one.
    /// </summary>
    public static Texture2D Of(Texture source)
    {
        if (source is RenderTexture target)
            return (target.Uploaded as SceneTarget)?.Picture ?? Clear;
        if (source.IsDisposed)
            return Clear;
        var card = source.Uploaded as CardTexture;
        if (card is null)
            source.Uploaded = card = new CardTexture(source);
        else if (card._version != source.Version)
            card.Update(source);
        return new Texture2D { Id = card._id, Width = source.Width, Height = source.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
    }

    private static readonly Texture s_clear = new(1, 1) { Name = "clear" };

    private static Texture2D Clear => Of(s_clear);

    public void Dispose()
    {
        Release();
        GC.SuppressFinalize(this);
    }

    private void Update(Texture source)
    {
        _version = source.Version;
        UseSpareSlot();
        fixed (byte* data = Premultiply(source.Pixels))
            Rlgl.UpdateTexture(_id, 0, 0, source.Width, source.Height, PixelFormat.UncompressedR8G8B8A8, data);
        CardMemory.MarkChanged();
    }

    // Loading unbinds whatever the slot in use held, and that may be the shadow map of the model being drawn.
    private static void UseSpareSlot() => Rlgl.ActiveTextureSlot(7);

    private void Release()
    {
        if (_isGone)
            return;
        _isGone = true;
        uint id = _id;
        CardMemory.Add(() => Rlgl.UnloadTexture(id));
    }

    private static byte[] Premultiply(byte[] pixels)
    {
        byte[] result = new byte[pixels.Length];
        for (int i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            result[i] = (byte)(pixels[i] * alpha / 255);
            result[i + 1] = (byte)(pixels[i + 1] * alpha / 255);
            result[i + 2] = (byte)(pixels[i + 2] * alpha / 255);
            result[i + 3] = (byte)alpha;
        }
        return result;
    }
}
