using Engine.Rendering.Painting;
using MurvexHelper;
using SkiaSharp;

namespace Fernhoof.Content.Tables;

/// <summary>Knows which characters the game's fonts have for a language.</summary>
public sealed class TextFonts(AssetBuild build)
{
    private readonly Dictionary<string, SKFont> _fonts = [];

    /// <summary>
    /// The characters of a text that would show as boxes, or, in Chinese and Japanese, in another country's form.
    /// </summary>
    public string FindMissing(eLanguage language, string text) =>
        string.Concat(text.EnumerateRunes().Where(character => character.Value > ' ' && character.Value != 0x200B && !Has(language, character.Value)).Distinct());

    private bool Has(eLanguage language, int character) =>
        FontFamily.All.Where(family => family.Language is null || family.Language == Code(language)).Any(family => Open(family).ContainsGlyph(character));

    private SKFont Open(FontFamily family)
    {
        string file = build.ContentPath($"fonts/{family.File(default)}.ttf");
        if (!_fonts.TryGetValue(file, out SKFont? font))
            _fonts[file] = font = new SKFont(SKTypeface.FromFile(file) ?? throw new FileNotFoundException($"The font '{file}' is missing."));
        return font;
    }

    private static string Code(eLanguage language) => language switch
    {
        eLanguage.Kr => "ko",
        eLanguage.Jp => "ja",
        eLanguage.Cn => "zh-Hans",
        eLanguage.Tw => "zh-Hant",
        _ => "",
    };
}
