using System.Numerics;
using System.Text;
using Engine.Maths;

namespace Engine.Canvas.Text;

/// <summary>One shape of a laid out text; its place is on the base line, y up from the text's top, so mostly negative.</summary>
public readonly record struct PlacedGlyph(FontGlyph Glyph, Vector2 Place, float Size, Color? Color);

/// <summary>A text broken into lines and placed from its upper left corner.</summary>
public sealed class TextLayout
{
    private readonly List<PlacedGlyph> _glyphs = [];
    private readonly List<float> _caretStops = [];

    private TextLayout()
    {
    }

    public IReadOnlyList<PlacedGlyph> Glyphs => _glyphs;
    public Vector2 Size { get; private set; }
    public int LineCount { get; private set; }

    /// <summary>x before each character and after the last one; for texts of one line.</summary>
    internal IReadOnlyList<float> CaretStops => _caretStops;

    /// <param name="text">May hold markup.</param>
    /// <param name="weight">Thickness of the letters.</param>
    /// <param name="size">Height of the font.</param>
    /// <param name="width">Lines are broken to it; infinite for no breaking.</param>
    /// <param name="align">0 left, 0.5 centred, 1 right.</param>
    /// <param name="lineSpacing">Times the font's own.</param>
    /// <param name="scale">Times all sizes, those of the markup too.</param>
    /// <param name="markup">False takes the text as it stands.</param>
    public static TextLayout Create(
        string text, FontWeight weight, float size, float width = float.PositiveInfinity, float align = 0f,
        float lineSpacing = 1f, float scale = 1f, bool markup = true)
    {
        var layout = new TextLayout();
        var runes = markup ? Markup.Read(text, size, scale) : [.. text.EnumerateRunes().Select(rune => new StyledRune(rune, size * scale, null))];
        var shapes = new FontGlyph[runes.Count];
        for (int i = 0; i < shapes.Length; i++)
            shapes[i] = runes[i].Rune.Value == '\n' ? default : Fonts.Current.Find(weight, runes[i].Rune);

        var lines = Break(runes, shapes, width);
        float widest = 0f;
        foreach (var line in lines)
            widest = MathF.Max(widest, line.Width);

        float y = 0f;
        foreach (var (start, end, lineWidth) in lines)
        {
            float height = start == end ? (start < runes.Count ? runes[start].Size : size * scale) : 0f;
            for (int i = start; i < end; i++)
                height = MathF.Max(height, runes[i].Size);
            float baseLine = y - (height * Fonts.Ascent);
            float x = ((float.IsFinite(width) ? width : widest) - lineWidth) * align;
            for (int i = start; i < end; i++)
            {
                layout._caretStops.Add(x);
                if (!Rune.IsWhiteSpace(runes[i].Rune))
                    layout._glyphs.Add(new(shapes[i], new(x, baseLine), runes[i].Size, runes[i].Color));
                x += shapes[i].Advance * runes[i].Size;
            }
            layout._caretStops.Add(x);
            y -= height * (Fonts.Ascent + Fonts.Descent) * lineSpacing;
        }
        layout.Size = new(widest, -y);
        layout.LineCount = lines.Count;
        return layout;
    }

    private static List<(int Start, int End, float Width)> Break(List<StyledRune> runes, FontGlyph[] shapes, float limit)
    {
        var lines = new List<(int, int, float)>();
        int start = 0;
        int breakAt = -1;
        float breakWidth = 0f;
        float width = 0f;
        for (int i = 0; i < runes.Count; i++)
        {
            var rune = runes[i].Rune;
            if (rune.Value == '\n')
            {
                lines.Add((start, i, width));
                (start, breakAt, width) = (i + 1, -1, 0f);
                continue;
            }
            bool space = Rune.IsWhiteSpace(rune);
            // A line may end before a space, which then hangs over unseen, and beside an ideograph.
            if (i > start && (space || IsIdeograph(rune) || IsIdeograph(runes[i - 1].Rune)) && !IsClosing(rune))
                (breakAt, breakWidth) = (i, width);
            width += shapes[i].Advance * runes[i].Size;
            // A hair of tolerance: a rectangle made exactly as wide as its text must hold it.
            if (space || width <= limit + 0.01f || i == start)
                continue;

            int end = breakAt > start ? breakAt : i;
            lines.Add((start, end, breakAt > start ? breakWidth : width - (shapes[i].Advance * runes[i].Size)));
            while (end < i && Rune.IsWhiteSpace(runes[end].Rune))
                end++;
            (start, breakAt, width) = (end, -1, 0f);
            for (int k = start; k <= i; k++)
                width += shapes[k].Advance * runes[k].Size;
        }
        lines.Add((start, runes.Count, width));
        return lines;
    }

    /// <summary>Chinese and Japanese; Korean is broken at its spaces.</summary>
    private static bool IsIdeograph(Rune rune) => rune.Value is (>= 0x3040 and <= 0x30FF) or (>= 0x3400 and <= 0x9FFF) or (>= 0x20000 and <= 0x3FFFF);

    private static bool IsClosing(Rune rune) => rune.Value is '.' or ',' or '!' or '?' or ')' or 0x3001 or 0x3002 or 0x300D or 0xFF01 or 0xFF0C or 0xFF1F;
}
