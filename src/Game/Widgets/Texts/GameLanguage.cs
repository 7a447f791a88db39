using System.Globalization;

namespace Fernhoof.Widgets;

/// <summary>Speaks a language to the player: its texts, its fonts, its way to write numbers and dates.</summary>
public static class GameLanguage
{
    private static readonly Dictionary<eLanguage, (string Name, string Culture)> s_languages = new()
    {
        [eLanguage.En] = ("English", "en-GB"),
        [eLanguage.De] = ("Deutsch", "de-DE"),
        [eLanguage.Es] = ("Español", "es-ES"),
        [eLanguage.Fr] = ("Français", "fr-FR"),
        [eLanguage.It] = ("Italiano", "it-IT"),
        [eLanguage.Pt] = ("Português", "pt-BR"),
        [eLanguage.Id] = ("Bahasa Indonesia", "id-ID"),
        [eLanguage.My] = ("Bahasa Melayu", "ms-MY"),
        [eLanguage.Vn] = ("Tiếng Việt", "vi-VN"),
        [eLanguage.Tr] = ("Türkçe", "tr-TR"),
        [eLanguage.Ru] = ("Русский", "ru-RU"),
        [eLanguage.Hi] = ("हिन्दी", "hi-IN"),
        [eLanguage.Th] = ("ไทย", "th-TH"),
        [eLanguage.Kr] = ("한국어", "ko-KR"),
        [eLanguage.Jp] = ("日本語", "ja-JP"),
        [eLanguage.Cn] = ("简体中文", "zh-Hans-CN"),
        [eLanguage.Tw] = ("繁體中文", "zh-Hant-TW"),
    };

    /// <summary>In the order in which players choose among them.</summary>
    public static IEnumerable<eLanguage> all => s_languages.Keys;

    /// <summary>As its own speakers write it.</summary>
    public static string nameOf(eLanguage language) => s_languages[language].Name;

    /// <summary>For the start, before the texts are loaded.</summary>
    public static void use(eLanguage language)
    {
        LanguageHelper.language = language;
        string code = s_languages[language].Culture;
        Fonts.Language = code.StartsWith("zh", StringComparison.Ordinal) ? code[..7] : code[..2];

        // A Swiss or a Mexican keeps the numbers of home, as long as the language is his own.
        CultureInfo home = CultureInfo.CurrentUICulture;
        CultureInfo culture = !home.IsNeutralCulture && LanguageHelper.getLanguage(home) == language ? home : CultureInfo.GetCultureInfo(code);
        (CultureInfo.CurrentCulture, CultureInfo.DefaultThreadCurrentCulture) = (culture, culture);
    }

    /// <summary>Puts each text on the screen into its new words.</summary>
    public static void show(Func<string, string> translate)
    {
        foreach (Label label in World.Current.FindComponents<Label>(includeInactive: true))
            label.Text = translate(label.Text ?? "");
        foreach (ITextKeeper keeper in World.Current.FindComponents<ITextKeeper>(includeInactive: true))
            keeper.translate(translate);

        // Thousands are grouped in another way.
        foreach (UIValue counter in World.Current.FindComponents<UIValue>(includeInactive: true).Where(static counter => counter.value > 0))
            counter.setValue(counter.value);
    }
}
