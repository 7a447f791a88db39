namespace Engine.Canvas.Graphics;

/// <summary>A panel, button face, well or bar: a rounded rectangle drawn from a style, sharp at every size.</summary>
public sealed class Box : Graphic
{
    public BoxStyle Style { get; set; } = new();
}
