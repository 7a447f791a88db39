using System.Runtime.InteropServices;
using System.Text;
using Engine.Canvas.Text;
using SkiaSharp;

namespace Engine.Rendering.Painting;

/// <summary>The game's fonts: the main one, then those that fill in what it lacks. A file is opened when a text first needs it.</summary>
public sealed class FontFiles : IFontBook
{
    private const int MostWords = 4000;
    private const int ZeroWidthSpace = 0x200B;
    private static readonly int s_weights = Enum.GetValues<FontWeight>().Length;
    private static FontFiles? s_shared;

    private readonly FontFile?[] _files = new FontFile?[FontFamily.All.Count * s_weights];
    private readonly Dictionary<(FontWeight, Rune), FontGlyph> _known = [];
    private readonly Dictionary<(int Face, string Word), TextShape[]> _words = [];
    private string? _language;
    private int[] _order = [];

    private FontFiles()
    {
    }

    /// <summary>Texts are measured with these fonts from now on. Files are read once.</summary>
    public static FontFiles Use()
    {
        s_shared ??= new FontFiles();
        Fonts.Current = s_shared;
        return s_shared;
    }

    public bool Has(Rune character) => IsSilent(character) || Find(FontWeight.Bold, character).Index != 0;

    public FontGlyph Find(FontWeight weight, Rune character)
    {
        if (_language != Fonts.Language)
            Reorder();
        if (_known.TryGetValue((weight, character), out var known))
            return known;

        int face = Face(_order[0], weight);
        ushort index = 0;
        foreach (int family in _order)
        {
            index = Open(Face(family, weight)).Find(character.Value);
            if (index != 0)
            {
                face = Face(family, weight);
                break;
            }
        }
        // French numbers are grouped by a narrow space that few fonts have.
        if (index == 0 && Rune.IsWhiteSpace(character) && character.Value != ' ')
            return _known[(weight, character)] = Find(weight, new Rune(' '));
        return _known[(weight, character)] = new(face, index, Open(face).Advance(index));
    }

    public TextShape[] Shape(FontWeight weight, IReadOnlyList<Rune> text)
    {
        var shapes = new TextShape[text.Count];
        for (int i = 0; i < shapes.Length;)
        {
            if (IsSilent(text[i]))
            {
                shapes[i] = text[i].Value == ZeroWidthSpace ? TextShape.Nothing : TextShape.Joined;
                i++;
                continue;
            }
            var glyph = Find(weight, text[i]);
            int end = i;
            while (end < shapes.Length && Joins(text[end]) && (IsSilent(text[end]) || Find(weight, text[end]).Face == glyph.Face))
                end++;
            if (end == i)
            {
                shapes[i++] = new(glyph);
                continue;
            }
            Word(glyph.Face, text, i, end).CopyTo(shapes, i);
            i = end;
        }
        MatchLetters(weight, text, shapes);
        return shapes;
    }

    public float Leading(int face) => FontFamily.All[face / s_weights].Leading;

    /// <summary>The outline of a shape at a size, standing on the base line; null for a space.</summary>
    internal SKPath? Outline(FontGlyph glyph, float size) => Open(glyph.Face).Outline(glyph.Index, size);

    /// <summary>Scripts of India and Thailand, and the signs that tell their letters to join or not.</summary>
    private static bool Joins(Rune character) => character.Value is (>= 0x0900 and <= 0x0E7F) or 0x200C or 0x200D;

    /// <summary>Marks of line ends, joining, and the look and skin of the face before.</summary>
    private static bool IsSilent(Rune character) => character.Value is (>= ZeroWidthSpace and <= 0x200F) or (>= 0xFE00 and <= 0xFE0F) or (>= 0x1F3FB and <= 0x1F3FF);

    // A font without weights is one file, so its shapes are drawn and kept once.
    private static int Face(int family, FontWeight weight) => (family * s_weights) + (FontFamily.All[family].HasWeights ? (int)weight : 0);

    private FontFile Open(int face)
    {
        var family = FontFamily.All[face / s_weights];
        return _files[face] ??= new FontFile(family.File((FontWeight)(face % s_weights)));
    }

    private void Reorder()
    {
        _language = Fonts.Language;
        _order = [.. FontFamily.For(_language).Select(static family => FontFamily.All.ToList().IndexOf(family))];
        _known.Clear();
    }

    /// <summary>A Vietnamese word in a text of another language has all its letters from one font.</summary>
    private void MatchLetters(FontWeight weight, IReadOnlyList<Rune> text, TextShape[] shapes)
    {
        int face = Face(FontFamily.Vietnamese, weight);
        if (!Array.Exists(shapes, shape => shape.Glyph.Face == face) || _order[0] == FontFamily.Vietnamese)
            return;
        for (int start = 0, end; start < shapes.Length; start = end + 1)
        {
            for (end = start; end < shapes.Length && !Rune.IsWhiteSpace(text[end]);)
                end++;
            if (!shapes[start..end].Any(shape => shape.Glyph.Face == face))
                continue;
            for (int i = start; i < end; i++)
            {
                if (shapes[i].Parts is null && Open(face).Find(text[i].Value) is > 0 and var index)
                    shapes[i] = new(new(face, index, Open(face).Advance(index)));
            }
        }
    }

    private TextShape[] Word(int face, IReadOnlyList<Rune> text, int start, int end)
    {
        int[] characters = new int[end - start];
        for (int i = start; i < end; i++)
            characters[i - start] = text[i].Value;
        var key = (face, new string(MemoryMarshal.Cast<int, char>(characters)));
        if (_words.TryGetValue(key, out var known))
            return known;
        if (_words.Count >= MostWords)
            _words.Clear();
        var shapes = new TextShape[characters.Length];
        Open(face).Shape(face, characters, shapes);
        return _words[key] = shapes;
    }
}
