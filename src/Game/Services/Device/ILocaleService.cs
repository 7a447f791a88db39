using System.Globalization;

namespace Fernhoof.Services;

/// <summary>
/// Knows how the player has set up his device. Each call answers once, on a later frame, with three texts separated by "/";
/// the first is the language's code.
/// </summary>
public interface ILocaleService
{
    void getCountry(Action<string> answer);

    void getLanguage(Action<string> answer);
}

public sealed class DesktopLocale : ILocaleService
{
    public void getCountry(Action<string> answer) => describe(answer);

    public void getLanguage(Action<string> answer) => describe(answer);

    private static void describe(Action<string> answer) => World.Current.NextFrame(() =>
    {
        var culture = CultureInfo.CurrentUICulture;
        answer($"{culture.TwoLetterISOLanguageName}/{culture.Name}/{culture.EnglishName}");
    });
}
