using System.Numerics;

namespace Engine.Canvas;

/// <summary>One of nine points of a rectangle: where something is held, or how a text or a group is aligned.</summary>
public enum Anchor
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

public static class Anchors
{
    /// <summary>0, 0 is the lower left corner.</summary>
    public static Vector2 Point(this Anchor anchor) => new((int)anchor % 3 * 0.5f, 1f - ((int)anchor / 3 * 0.5f));
}
