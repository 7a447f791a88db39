using System.Globalization;

namespace MurvexHelper;

/// <summary>
/// The language of every text. It is chosen once, before the tables load: the string table keeps only its column.
/// </summary>
public static class LanguageHelper
{
    public static eLanguage language { get; set; }

    /// <summary>The language of the player's desktop; English for one that the game does not know.</summary>
    public static eLanguage getDeviceLanguage() => getLanguage(CultureInfo.CurrentUICulture);

    public static eLanguage getLanguage(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "ko" => eLanguage.Kr,
        "ja" => eLanguage.Jp,
        "zh" => getChinese(culture),
        "vi" => eLanguage.Vn,
        "th" => eLanguage.Th,
        "ru" => eLanguage.Ru,
        "id" => eLanguage.Id,
        "es" => eLanguage.Es,
        "pt" => eLanguage.Pt,
        "de" => eLanguage.De,
        "tr" => eLanguage.Tr,
        "fr" => eLanguage.Fr,
        "it" => eLanguage.It,
        _ => eLanguage.En,
    };

    private static eLanguage getChinese(CultureInfo culture)
    {
        // A desktop names the country (zh-TW); its parent names the script.
        for (; !string.IsNullOrEmpty(culture.Name); culture = culture.Parent)
        {
            if (culture.Name.StartsWith("zh-Hans", StringComparison.Ordinal))
                return eLanguage.Cn;
            if (culture.Name.StartsWith("zh-Hant", StringComparison.Ordinal))
                return eLanguage.Tw;
        }

        return eLanguage.En;
    }
}
