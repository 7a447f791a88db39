using System.Numerics;
using System.Text;
using Engine.Maths;

namespace Engine.Canvas.Text;

/// <summary>One shape of a laid out text; its place is on the base line, y up from the text's top, so mostly negative.</summary>
public readonly record struct PlacedGlyph(FontGlyph Glyph, Vector2 Place, float Size, Color? Color);

/// <summary>A text broken into lines and placed from its upper left corner.</summary>
public sealed class TextLayout
{
    private const float Centred = 0.5f;

    private readonly List<PlacedGlyph> _glyphs = [];
    private readonly List<float> _caretStops = [];

    private TextLayout()
    {
    }

    public IReadOnlyList<PlacedGlyph> Glyphs => _glyphs;
    public Vector2 Size { get; private set; }
    public int LineCount { get; private set; }

    /// <summary>A word alone was wider than the line, and had to be cut.</summary>
    public bool CutsWords { get; private set; }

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
        var shapes = Fonts.Current.Shape(weight, [.. runes.Select(static rune => rune.Rune.Value == '\n' ? new Rune(' ') : rune.Rune)]);

        var lines = Break(runes, shapes, width, out bool cutsWords);
        layout.CutsWords = cutsWords;
        if (align == Centred && lines.Count > 1 && !cutsWords && float.IsFinite(width))
            lines = Balance(runes, shapes, width, lines);
        float widest = 0f;
        foreach (var line in lines)
            widest = MathF.Max(widest, line.Width);

        // Only between lines: a word alone looks centred by its letters, not by the marks round them.
        float leading = lines.Count > 1 && shapes.Length > 0 ? shapes.Max(static shape => Fonts.Current.Leading(shape.Glyph.Face)) : 1f;
        float y = 0f;
        foreach (var (start, end, lineWidth) in lines)
        {
            float height = start == end ? (start < runes.Count ? runes[start].Size : size * scale) : 0f;
            for (int i = start; i < end; i++)
                height = MathF.Max(height, runes[i].Size);
            float x = ((float.IsFinite(width) ? width : widest) - lineWidth) * align;
            layout.PlaceLine(runes, shapes, start, end, new Vector2(x, y - (height * Fonts.Ascent)));
            y -= height * (Fonts.Ascent + Fonts.Descent) * lineSpacing * leading;
        }
        layout.Size = new(widest, -y);
        layout.LineCount = lines.Count;
        return layout;
    }

    /// <summary>As many lines, but about equally long: a last word alone below a centred text looks forgotten.</summary>
    private static List<(int Start, int End, float Width)> Balance(List<StyledRune> runes, TextShape[] shapes, float width, List<(int Start, int End, float Width)> lines)
    {
        const int Steps = 6;
        float narrow = width / 2f;
        float wide = width;
        for (int i = 0; i < Steps; i++)
        {
            float middle = (narrow + wide) / 2f;
            var tried = Break(runes, shapes, middle, out bool cutsWords);
            if (cutsWords || tried.Count > lines.Count)
                narrow = middle;
            else
                (wide, lines) = (middle, tried);
        }
        return lines;
    }

    private void PlaceLine(List<StyledRune> runes, TextShape[] shapes, int start, int end, Vector2 pen)
    {
        for (int i = start; i < end; i++)
        {
            _caretStops.Add(pen.X);
            if (shapes[i].Parts is { } parts)
            {
                foreach (var part in parts)
                    _glyphs.Add(new(part.Glyph, pen + (part.Offset * runes[i].Size), runes[i].Size, runes[i].Color));
            }
            else if (shapes[i] != TextShape.Nothing && !Rune.IsWhiteSpace(runes[i].Rune))
            {
                _glyphs.Add(new(shapes[i].Glyph, pen, runes[i].Size, runes[i].Color));
            }
            pen.X += shapes[i].Glyph.Advance * runes[i].Size;
        }
        _caretStops.Add(pen.X);
    }

    private static List<(int Start, int End, float Width)> Break(List<StyledRune> runes, TextShape[] shapes, float limit, out bool cutsWords)
    {
        cutsWords = false;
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
            // A space at which a line ends hangs over unseen.
            if (i > start && LineBreaks.MayEnd(runes[i - 1].Rune, rune))
                (breakAt, breakWidth) = (i, width);
            width += shapes[i].Glyph.Advance * runes[i].Size;
            // A hair of tolerance: a rectangle made exactly as wide as its text must hold it.
            if (LineBreaks.IsSpace(rune) || width <= limit + 0.01f || i == start || shapes[i].IsJoined)
                continue;

            int end = breakAt > start ? breakAt : i;
            cutsWords |= end != breakAt;
            lines.Add((start, end, breakAt > start ? breakWidth : width - (shapes[i].Glyph.Advance * runes[i].Size)));
            while (end < i && LineBreaks.IsSpace(runes[end].Rune))
                end++;
            (start, breakAt, width) = (end, -1, 0f);
            for (int k = start; k <= i; k++)
            {
                // What was carried over may itself be long and have places to break.
                if (k > start && LineBreaks.MayEnd(runes[k - 1].Rune, runes[k].Rune))
                    (breakAt, breakWidth) = (k, width);
                width += shapes[k].Glyph.Advance * runes[k].Size;
            }
        }
        lines.Add((start, runes.Count, width));
        return lines;
    }
}
