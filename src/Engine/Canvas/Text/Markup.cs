/*
 * Turns a marked-up string into the flat list of characters that TextLayout shapes, breaks and
 * places. Read walks the text once and offers each bracketed stretch to Apply, which updates the
 * two stacks and tells whether it was a tag. The tops of the stacks give the next character its
 * look.
 */
using System.Globalization;
using System.Text;
using Engine.Maths;

namespace Engine.Canvas.Text;

/// <summary>One character with the look that markup gives it.</summary>
internal readonly record struct StyledRune(Rune Rune, float Size, Color? Color);

/// <summary>Reads nested <c>&lt;size=n&gt;</c> and <c>&lt;color=#rrggbb&gt;</c>; other angle brackets are plain text.</summary>
internal static class Markup
{
    public static List<StyledRune> Read(string text, float size, float scale)
    {
        var runes = new List<StyledRune>(text.Length);
        var sizes = new Stack<float>([size]);
        var colors = new Stack<Color?>([null]);
        for (int i = 0; i < text.Length;)
        {
            // A refused tag falls through and its '<' is read as text, so "a<5>" keeps all four
            // characters.
            if (text[i] == '<' && text.IndexOf('>', i) is > 0 and int end && Apply(text.AsSpan(i + 1, end - i - 1), sizes, colors))
            {
                i = end + 1;
                continue;
            }
            // For a lone surrogate length is still 1, so the loop moves on.
            if (Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int length) != System.Buffers.OperationStatus.Done)
                rune = Rune.ReplacementChar;
            // Dropping '\r' makes "\r\n" a single line break.
            if (rune.Value != '\r')
                runes.Add(new(rune, sizes.Peek() * scale, colors.Peek()));
            i += length;
        }
        return runes;
    }

    private static bool Apply(ReadOnlySpan<char> tag, Stack<float> sizes, Stack<Color?> colors)
    {
        if (tag.StartsWith("size=", StringComparison.OrdinalIgnoreCase))
        {
            if (!float.TryParse(tag[5..].Trim('"'), NumberStyles.Float, CultureInfo.InvariantCulture, out float size) || size <= 0f)
                return false;
            sizes.Push(size);
            return true;
        }
        if (tag.StartsWith("color=", StringComparison.OrdinalIgnoreCase))
        {
            if (!Color.TryParse(tag[6..].Trim('"').ToString(), out var color))
                return false;
            colors.Push(color);
            return true;
        }
        if (tag.Equals("/size", StringComparison.OrdinalIgnoreCase))
            return Pop(sizes);
        if (tag.Equals("/color", StringComparison.OrdinalIgnoreCase))
            return Pop(colors);
        // Swallowed without changing the look; unlike the tags above, case matters, so "<B>" stays
        // text.
        return tag is "b" or "/b" or "i" or "/i";
    }

    private static bool Pop<T>(Stack<T> stack)
    {
        // The bottom entry is the default and must stay, or Peek in Read would throw after a
        // surplus closing tag.
        if (stack.Count > 1)
            stack.Pop();
        return true;
    }
}
