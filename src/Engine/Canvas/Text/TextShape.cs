using System.Numerics;

namespace Engine.Canvas.Text;

/// <summary>
/// What stands for a character in a text. In most scripts that is one shape of the font. In others several characters
/// join: then the first has all their parts, and the rest are <see cref="Joined"/> to it.
/// </summary>
public readonly record struct TextShape(FontGlyph Glyph, IReadOnlyList<TextShapePart>? Parts = null)
{
    /// <summary>Takes no room and can't stand at the start of a line.</summary>
    public static TextShape Joined { get; } = new(default, []);

    /// <summary>Takes no room, as a place where a line may end.</summary>
    public static TextShape Nothing => default;

    public bool IsJoined => Parts is { Count: 0 };
}

/// <summary>A part of joined characters; its offset from where they begin is in parts of the font size, y up.</summary>
public readonly record struct TextShapePart(FontGlyph Glyph, Vector2 Offset);
