using System.Text;

namespace Engine.Canvas.Text;

/// <summary>
/// Where a line may end: at spaces, between Chinese and Japanese characters, and at zero-width spaces, which mark the
/// words of languages that write without spaces.
/// </summary>
internal static class LineBreaks
{
    private const int ZeroWidthSpace = 0x200B;
    private const int NoBreakSpace = 0xA0, NarrowNoBreakSpace = 0x202F;

    // Small letters and long-vowel marks belong to the syllable before them.
    private const string NeverFirst = ".,!?:;)]}%…’”»、。，．！？：；）」』】〉》〕］｝・ー々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ～〜％‼";
    private const string NeverLast = "([{¿¡‘“«（「『【〈《〔［｛￥＄";

    public static bool IsSpace(Rune character) =>
        character.Value == ZeroWidthSpace || (Rune.IsWhiteSpace(character) && character.Value is not (NoBreakSpace or NarrowNoBreakSpace));

    /// <summary>Whether a line may end between two characters.</summary>
    public static bool MayEnd(Rune before, Rune after) =>
        IsSpace(after) || ((IsIdeograph(before) || IsIdeograph(after)) && !IsOneOf(NeverFirst, after) && !IsOneOf(NeverLast, before));

    /// <summary>Chinese and Japanese, with their punctuation; Korean is broken at its spaces.</summary>
    private static bool IsIdeograph(Rune character) =>
        character.Value is (>= 0x3001 and <= 0x30FF) or (>= 0x3400 and <= 0x9FFF) or (>= 0xFF01 and <= 0xFF65) or (>= 0x20000 and <= 0x3FFFF);

    private static bool IsOneOf(string set, Rune character) => character.IsBmp && set.Contains((char)character.Value);
}
