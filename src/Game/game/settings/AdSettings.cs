namespace Fernhoof;

/// <summary>The breaks that players may take for a reward.</summary>
public class AdSettings : BaseAdSettings
{
    private static AdSettings? m_instance;

    [Serialized] private string m_appLovinSdkKey = "";

    public static AdSettings instance => m_instance ??= SettingsAsset.load<AdSettings>("Settings/AdSettings");

    public string appLovinSdkKey => m_appLovinSdkKey;
}
