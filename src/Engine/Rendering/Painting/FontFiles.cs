using System.Text;
using Engine.Canvas.Text;
using Engine.Resources;
using SkiaSharp;

namespace Engine.Rendering.Painting;

/// <summary>The game's fonts: one Latin and Cyrillic face for each weight, then those that fill in what it lacks.</summary>
public sealed class FontFiles : IFontBook
{
    private const float Measured = 1000f;
    private static readonly string[] s_names = ["Rubik-Medium", "Rubik-Bold", "Rubik-Black", "NotoSansKR-Bold"];
    private static readonly int s_firstShared = Enum.GetValues<FontWeight>().Length;
    private static FontFiles? s_shared;

    private readonly SKTypeface[] _faces;
    private readonly SKFont[] _rulers;
    private readonly Dictionary<(FontWeight, Rune), FontGlyph> _known = [];

    private FontFiles()
    {
        _faces = [.. s_names.Select(static name => Load(name))];
        _rulers = [.. _faces.Select(static face => new SKFont(face, Measured) { Hinting = SKFontHinting.None, LinearMetrics = true })];
    }

    /// <summary>Texts are measured with these fonts from now on. Files are read once.</summary>
    public static FontFiles Use()
    {
        s_shared ??= new FontFiles();
        Fonts.Current = s_shared;
        return s_shared;
    }

    public FontGlyph Find(FontWeight weight, Rune character)
    {
        if (_known.TryGetValue((weight, character), out var known))
            return known;
        int face = (int)weight;
        ushort index = _rulers[face].GetGlyph(character.Value);
        for (int other = s_firstShared; index == 0 && other < _faces.Length; other++)
        {
            index = _rulers[other].GetGlyph(character.Value);
            if (index != 0)
                face = other;
        }
        float advance = _rulers[face].GetGlyphWidths([index])[0] / Measured;
        return _known[(weight, character)] = new(face, index, advance);
    }

    /// <summary>The outline of a shape at a size, standing on the base line; null for a space.</summary>
    internal SKPath? Outline(FontGlyph glyph, float size)
    {
        using var font = new SKFont(_faces[glyph.Face], size) { Hinting = SKFontHinting.None };
        return font.GetGlyphPath(glyph.Index);
    }

    private static SKTypeface Load(string name)
    {
        byte[] file = ResourceStore.ReadBytes($"fonts/{name}.ttf") ?? throw new FileNotFoundException($"The font '{name}' is missing; build the content.");
        using var data = SKData.CreateCopy(file);
        return SKTypeface.FromData(data) ?? throw new InvalidDataException($"'{name}.ttf' is no font.");
    }
}
