namespace Engine.Rendering;

/// <summary>A picture that a <see cref="Camera"/> draws. Show it in the interface, or on a model, like any other.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height, onCardOnly: true)
{
    /// <summary>Asked for since its camera last drew it. Nobody has to draw what nobody looks at.</summary>
    internal bool IsSeen { get; set; } = true;

    internal Func<byte[]>? ReadBack { get; set; }

    /// <summary>Reads the picture back from the graphics card, which is slow; clear while nothing was drawn.</summary>
    public override byte[] Pixels => ReadBack?.Invoke() ?? new byte[Width * Height * 4];
}
