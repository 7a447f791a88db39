namespace Engine.Canvas.Graphics;

/// <summary>
/// A panel, button face, well or bar: a rounded rectangle drawn from a style, sharp at every size. A fill amount below 1
/// makes it shorter with both ends still round.
/// </summary>
public sealed class Box : Image
{
    public BoxStyle Style { get; set; } = new();
}
