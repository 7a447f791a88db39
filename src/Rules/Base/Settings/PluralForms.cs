using System.Globalization;

namespace MurvexHelper;

/// <summary>
/// Chooses the form of a word that goes with a number: <c>{0} {0:horse|horses}</c>. How many forms there are, and for
/// which numbers, depends on the language. Writes numbers as the player's language does.
/// </summary>
public sealed class PluralForms(eLanguage language) : IFormatProvider, ICustomFormatter
{
    private const char Separator = '|';

    /// <summary>One for languages whose words stay as they are after a number.</summary>
    public static int count(eLanguage language) => language switch
    {
        eLanguage.Kr or eLanguage.Jp or eLanguage.Cn or eLanguage.Tw or eLanguage.Vn or eLanguage.Th or eLanguage.Id or eLanguage.My or eLanguage.Tr => 1,
        eLanguage.Ru => 3,
        _ => 2,
    };

    /// <summary>Which of the forms stands after a number, counted from 0.</summary>
    public static int find(eLanguage language, long number)
    {
        number = Math.Abs(number);
        return language switch
        {
            _ when count(language) == 1 => 0,
            eLanguage.Ru when number % 100 is >= 11 and <= 14 => 2,
            eLanguage.Ru => (number % 10) switch { 1 => 0, >= 2 and <= 4 => 1, _ => 2 },
            // One and a half, none: still one thing.
            eLanguage.Fr or eLanguage.Pt or eLanguage.Hi => number <= 1 ? 0 : 1,
            _ => number == 1 ? 0 : 1,
        };
    }

    public object? GetFormat(Type? formatType) =>
        formatType == typeof(ICustomFormatter) ? this : CultureInfo.CurrentCulture.GetFormat(formatType!);

    public string Format(string? format, object? arg, IFormatProvider? formatProvider)
    {
        // Thousands are grouped in every text, whether it counts gold or metres.
        if (format is null && arg is int or long)
            return string.Format(CultureInfo.CurrentCulture, "{0:N0}", arg);
        if (format?.Contains(Separator) != true)
            return (arg as IFormattable)?.ToString(format, CultureInfo.CurrentCulture) ?? arg?.ToString() ?? "";

        string[] forms = format.Split(Separator);
        return forms[Math.Min(find(language, toNumber(arg)), forms.Length - 1)];
    }

    // Many callers hand over a number that is written already, as in "1,250".
    private static long toNumber(object? arg)
    {
        string text = arg as string ?? Convert.ToString(arg, CultureInfo.CurrentCulture) ?? "";
        return decimal.TryParse(text, NumberStyles.Number, CultureInfo.CurrentCulture, out decimal number) ? (long)Math.Truncate(number) : 0;
    }
}
