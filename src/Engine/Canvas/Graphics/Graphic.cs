using Engine.Maths;
using Engine.Objects;

namespace Engine.Canvas.Graphics;

/// <summary>Something drawn in its object's rectangle. Later siblings and children are drawn in front.</summary>
public abstract class Graphic : Component
{
    /// <summary>Tints the drawing; alpha fades it.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>0 in colour to 1 in greys. Camera pictures keep their colours.</summary>
    public float GrayScale { get; set; }

    /// <summary>
    /// Whether the pointer meets it. A press goes to the topmost such graphic and from there up to the first object that
    /// answers, so the parts of a button may be targets or not.
    /// </summary>
    public bool IsTarget { get; set; } = true;

    /// <summary>Lays out anew what depends on the size of this content.</summary>
    protected void MarkLayout()
    {
        if (Owner?.Transform is RectTransform rect)
            rect.MarkLayout();
    }
}
