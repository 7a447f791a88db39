using System.Text;

namespace Engine.Canvas.Text;

/// <summary>Knows the shapes' widths. All lengths are parts of the font size.</summary>
public interface IFontBook
{
    /// <summary>The character in the first font that has it.</summary>
    FontGlyph Find(FontWeight weight, Rune character);

    /// <summary>Whether any font can show the character.</summary>
    bool Has(Rune character) => true;

    /// <summary>The shapes of a text, one for each character.</summary>
    TextShape[] Shape(FontWeight weight, IReadOnlyList<Rune> text) => [.. text.Select(character => new TextShape(Find(weight, character)))];

    /// <summary>Distance of lines that a font needs, times the usual.</summary>
    float Leading(int face) => 1f;
}

/// <summary>A character's shape: its font's number, its place in that font, and how far the next one stands from it.</summary>
public readonly record struct FontGlyph(int Face, ushort Index, float Advance);

/// <summary>The fonts in use. The host sets them; without any, every character counts as half as wide as high.</summary>
public static class Fonts
{
    /// <summary>Height above the base line that a line of text takes, in parts of the font size.</summary>
    public const float Ascent = 0.935f;
    public const float Descent = 0.25f;

    public static IFontBook Current { get; set; } = new EvenFont();

    /// <summary>Of the texts, as "en" or "zh-Hant": some characters are drawn differently from one language to another.</summary>
    public static string Language { get; set; } = "en";

    private sealed class EvenFont : IFontBook
    {
        public FontGlyph Find(FontWeight weight, Rune character) => new(0, 0, 0.5f);
    }
}
