using System.Numerics;
using Engine.Rendering.Drawing;

namespace Engine.Rendering.Painting;

/// <summary>A part of a texture on the graphics card, in pixels from its upper left.</summary>
internal readonly record struct AtlasPart(uint Texture, int TextureWidth, int TextureHeight, int X, int Y, int Width, int Height)
{
    /// <summary>For what a camera drew: its first row is the lowest.</summary>
    public bool IsUpsideDown { get; init; }

    /// <summary>One colour all over: any of its pixels will do.</summary>
    public bool IsPlain { get; init; }

    public static AtlasPart Of(Texture texture)
    {
        var card = CardTexture.Of(texture);
        return new(card.Id, card.Width, card.Height, 0, 0, card.Width, card.Height) { IsUpsideDown = texture is RenderTexture };
    }

    /// <summary>Texture coordinates of a point of this part.</summary>
    public Vector2 At(float x, float y) =>
        new((X + x) / TextureWidth, IsUpsideDown ? 1f - ((Y + y) / TextureHeight) : (Y + y) / TextureHeight);
}
