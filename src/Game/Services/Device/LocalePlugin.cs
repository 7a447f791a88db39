using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>Chooses the language of the game: the player's choice, else the device's if the game speaks it, else English.</summary>
public class LocalePlugin : Component
{
    private const int LocaleParts = 3;

    public List<eLanguage> m_validLanguages = [];

    private Action? m_callback;

    public ILocaleService service { get; set; } = new DesktopLocale();

    /// <summary>Calls back once the language is chosen. The debug language has no effect: the device decides in every build.</summary>
    public void initialize(Action callback)
    {
        m_callback = callback;
        service.getCountry(Answer.once<string>(setCountry, silence: ""));
        service.getLanguage(Answer.once<string>(setLanguage, silence: ""));
    }

    public void setCountry(string str)
    {
        if (Logx.isActive)
            Logx.assert(str.Split('/').Length == LocaleParts, "Invalid locale country {0}", str);
    }

    public void setLanguage(string str)
    {
        string[] parts = str.Split('/');
        var language = (parts.Length == LocaleParts ? parts[0] : "") switch
        {
            "hi" => eLanguage.Hi,
            "ms" => eLanguage.My,
            _ => LanguageHelper.getDeviceLanguage(),
        };
        setGameLanguage((eLanguage)PreferenceStore.Current.GetInt(PlayerPrefsKey.Language, (int)language));
    }

    public void setGameLanguage(eLanguage code)
    {
        GameLanguage.use(getValidLanguage(code));
        m_callback?.Invoke();
    }

    public eLanguage getValidLanguage(eLanguage code) => m_validLanguages.Contains(code) ? code : eLanguage.En;
}
