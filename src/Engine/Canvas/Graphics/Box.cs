namespace Engine.Canvas.Graphics;

/// <summary>
/// A panel, button face, well or bar: a rounded rectangle drawn from a style, sharp at every size. A fill amount below 1
/// makes it shorter with both ends still round.
/// </summary>
public sealed class Box : Image
{
    public BoxStyle Style { get; set; } = new();

    /// <summary>Nothing shines through, not even at the corners.</summary>
    public bool IsOpaque =>
        FillAmount >= 1f && Color.A >= 1f && Style is { Radius: <= 0f, Top.A: >= 1f, BorderWidth: <= 0f, LipHeight: <= 0f } && (Style.Bottom ?? Style.Top).A >= 1f;
}
