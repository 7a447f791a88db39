using System.Numerics;
using Engine.Canvas.Layout;

namespace Engine.Canvas.Graphics;

/// <summary>
/// A sprite in a rectangle. One that was never given a sprite is a plain area of its colour; one that was given null, or a
/// name that no icon has, shows nothing.
/// </summary>
public class Image : Graphic, ISized
{
    private Sprite? _sprite;

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            IsPlain = false;
            if (ReferenceEquals(_sprite, value))
                return;
            _sprite = value;
            MarkLayout();
        }
    }

    internal bool IsPlain { get; private set; } = true;

    /// <summary>The sprite of this name, see <see cref="Sprites"/>.</summary>
    public string? SpriteName
    {
        get => _sprite?.Name;
        set => Sprite = Sprites.Find(value);
    }

    /// <summary>How much of it is seen, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1f;

    public FillMode FillMode { get; set; }

    /// <summary>Keeps the sprite's border unstretched.</summary>
    public bool IsSliced { get; set; }

    /// <summary>Fits the sprite into the rectangle without distorting it.</summary>
    public bool KeepsAspect { get; set; } = true;

    public Vector2 PreferredSize => _sprite?.Size ?? Vector2.Zero;
}
