using Engine.Rendering;

namespace Engine.Canvas.Graphics;

/// <summary>Shows a texture, such as a camera's picture, over the whole rectangle.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture { get; set; }

    /// <summary>The part of the texture that is seen; 0, 0 is its lower left corner.</summary>
    public Maths.Rect Part { get; set; } = new(0f, 0f, 1f, 1f);
}
