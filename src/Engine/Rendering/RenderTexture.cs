namespace Engine.Rendering;

/// <summary>A picture that a <see cref="Camera"/> draws. Show it in the interface, or on a model, like any other.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height, onCardOnly: true)
{
    internal Drawing.PictureWatch Watch { get; } = new();

    internal Func<byte[]>? ReadBack { get; set; }

    /// <summary>Reads the picture back from the graphics card, which is slow; clear while nothing was drawn.</summary>
    public override byte[] Pixels => ReadBack?.Invoke() ?? new byte[Width * Height * 4];
}
