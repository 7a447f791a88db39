namespace Fernhoof;

/// <summary>Asks the player's desktop for its language.</summary>
public interface ILocaleService
{
    /// <summary>Answers once, on a later frame.</summary>
    void getLanguage(Action<eLanguage> done);
}

/// <summary>Chooses the language of the game: the player's choice, else the desktop's if the game speaks it, else English.</summary>
public class LocalePlugin : Component
{
    public List<eLanguage> m_validLanguages = [];

    public ILocaleService service { get; set; } = new DesktopLocale();

    public void initialize(Action callback) => service.getLanguage(Answer.once<eLanguage>(language =>
    {
        LanguageHelper.language = getValidLanguage((eLanguage)PreferenceStore.Current.GetInt(PlayerPrefsKey.Language, (int)language));
        callback();
    }, silence: eLanguage.En));

    public eLanguage getValidLanguage(eLanguage language) => m_validLanguages.Contains(language) ? language : eLanguage.En;

    private sealed class DesktopLocale : ILocaleService
    {
        public void getLanguage(Action<eLanguage> done) =>
            World.Current.NextFrame(() => done(LanguageHelper.getDeviceLanguage()));
    }
}
