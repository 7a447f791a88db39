using Engine.Canvas.Text;

namespace Engine.Rendering.Painting;

/// <summary>Fonts of one look: a file for each weight, or one for all.</summary>
/// <param name="Name">Start of its files' names.</param>
/// <param name="HasWeights">Has a file for each <see cref="FontWeight"/>; else only a bold one.</param>
/// <param name="Language">The one whose forms of characters it draws; null for one that serves many.</param>
/// <param name="Leading">Distance of lines that its marks above and below the letters need, times the usual.</param>
public sealed record FontFamily(string Name, bool HasWeights, string? Language = null, float Leading = 1f)
{
    private static readonly FontFamily s_main = new("Rubik", true);

    // Its letters resemble the main font's, which lacks most of the Vietnamese ones: a word must not mix the two.
    private static readonly FontFamily s_vietnamese = new("Nunito", true, Leading: 1.08f);

    public static IReadOnlyList<FontFamily> All { get; } =
    [
        s_main, s_vietnamese,
        new("Mitr", true, Leading: 1.2f), new("Baloo2", true, Leading: 1.15f),
        new("NotoSansKR", false, "ko"), new("MPLUSRounded1c", false, "ja"),
        new("NotoSansSC", false, "zh-Hans"), new("ChironGoRoundTC", false, "zh-Hant"), new("NotoEmoji", false),
    ];

    /// <summary>The place in the list of the font for Vietnamese.</summary>
    internal const int Vietnamese = 1;

    /// <summary>All fonts in the order in which a text of a language looks for its characters.</summary>
    public static IEnumerable<FontFamily> For(string language) =>
        All.OrderBy(family => family == (language == "vi" ? s_vietnamese : s_main) ? 0 : family.Language == language ? 1 : 2);

    /// <summary>The file of a weight, without its ending.</summary>
    public string File(FontWeight weight) => $"{Name}-{(HasWeights ? weight : FontWeight.Bold)}";
}
