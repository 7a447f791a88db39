/*
 * Finds placeholders in a translation that do not fit the English text. ReadPlaces sorts them into
 * values that are shown, such as {0}, and word choices, such as {0:horse|horses}; FindFault then
 * compares both kinds and returns the first fault. TextSource calls it before it fills in
 * references, so a text code in braces counts as a shown value here.
 */
using System.Text.RegularExpressions;
using MurvexHelper;

namespace Fernhoof.Content.Tables;

/// <summary>Compares a translation with its English text.</summary>
public static partial class TextCheck
{
    /// <summary>What is wrong with a text; null when nothing is.</summary>
    public static string? FindFault(eLanguage language, string text, string english)
    {
        // The single | runs both calls, so all four lists are filled. Sorting lets a translation
        // reorder values: {1} {0} matches {0} {1}, but {0} {0} does not match {0}.
        if (!ReadPlaces(text, out List<string> shown, out List<string> words) | !ReadPlaces(english, out List<string> wanted, out List<string> chosenBy))
            return $"The text '{text}' has a '{{' or '}}' that is no placeholder.";

        // A number may choose a word as often as a language needs it, but it is shown as often as in English.
        if (!shown.Order().SequenceEqual(wanted.Order()))
            return $"The text '{text}' and the English one '{english}' fill in different things.";

        foreach (string place in words)
        {
            (string number, string forms) = (place[..place.IndexOf(':', StringComparison.Ordinal)], place[(place.IndexOf(':', StringComparison.Ordinal) + 1)..]);
            // The number may also appear in English only as a word choice.
            if (!wanted.Contains(number) && !chosenBy.Any(other => other.StartsWith(number + ":", StringComparison.Ordinal)))
                return $"The English text has no {{{number}}} that could choose between '{forms}'.";
            int count = forms.Split('|').Length;
            if (count != PluralForms.count(language))
                return $"'{forms}' has {count} forms; {language} needs {PluralForms.count(language)}{(PluralForms.count(language) == 1 ? ", so write the word alone" : "")}.";
        }

        return null;
    }

    private static bool ReadPlaces(string text, out List<string> shown, out List<string> words)
    {
        (shown, words) = ([], []);
        foreach (Match match in PlacePattern().Matches(text))
        {
            // A format is dropped here, so {0:N0} and {0} count as the same value.
            if (match.Value.Contains('|'))
                words.Add(match.Groups[1].Value + match.Groups[2].Value);
            else
                shown.Add(match.Groups[1].Value);
        }

        return PlacePattern().Replace(text, "").AsSpan().IndexOfAny('{', '}') < 0;
    }

    /// <summary>
    /// A name needs two characters or more, so {a} is reported as a stray brace.
    /// </summary>
    [GeneratedRegex(@"\{(\d+|[a-z]\w+)(:[^{}]*)?\}")]
    private static partial Regex PlacePattern();
}
