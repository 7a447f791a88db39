using System.Globalization;
using System.Text;
using ICU4N.Text;

namespace Fernhoof.Content.Tables;

/// <summary>Thai is written without spaces between words. A dictionary finds them, so that lines can end there.</summary>
public static class ThaiWords
{
    private const char ZeroWidthSpace = '\u200B';

    /// <summary>The text with an unseen space between every two words.</summary>
    public static string Mark(string text)
    {
        BreakIterator words = BreakIterator.GetWordInstance(CultureInfo.GetCultureInfo("th"));
        words.SetText(text);
        var marked = new StringBuilder(text);
        // From the end, so that the places before stay right.
        for (int place = words.Last(); place != BreakIterator.Done; place = words.Previous())
        {
            if (place > 0 && place < text.Length && IsThai(text[place - 1]) && IsThai(text[place]))
                marked.Insert(place, ZeroWidthSpace);
        }

        return marked.ToString();
    }

    // The sign for repeating a word belongs to it, and so does the one for "and so on".
    private static bool IsThai(char letter) => letter is >= '\u0E01' and <= '\u0E5B' and not ('\u0E46' or '\u0E2F');
}
