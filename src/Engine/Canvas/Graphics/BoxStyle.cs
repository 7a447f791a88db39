using Engine.Maths;

namespace Engine.Canvas.Graphics;

/// <summary>How a <see cref="Box"/> looks. Equal styles share one drawing, so keep them in named constants.</summary>
public sealed record BoxStyle
{
    /// <summary>Colour at the top; the whole face when <see cref="Bottom"/> is not set.</summary>
    public Color Top { get; init; } = Color.White;
    public Color? Bottom { get; init; }

    /// <summary>Of the corners; never more than half the shorter side.</summary>
    public float Radius { get; init; } = 16f;

    public Color Border { get; init; }
    public float BorderWidth { get; init; }

    /// <summary>A darker edge below the face, as of a thick key.</summary>
    public Color Lip { get; init; }
    public float LipHeight { get; init; }

    /// <summary>Light on the upper part, 0 to 1.</summary>
    public float Gloss { get; init; }

    public Color Shadow { get; init; } = Color.Clear;

    /// <summary>How far the shadow spreads; it lies outside the rectangle.</summary>
    public float ShadowSize { get; init; }
    public float ShadowDrop { get; init; } = 4f;

    /// <summary>Rays of light from the middle, 0 to 1.</summary>
    public float Rays { get; init; }

    /// <summary>Darkens the inner upper edge, as of a hollow, 0 to 1.</summary>
    public float Hollow { get; init; }
}
