namespace Fernhoof.Services;

/// <summary>The breaks that players may take for a reward.</summary>
public class AdSettings : BaseAdSettings
{
    private static AdSettings? m_instance;

    [Serialized] private string m_appLovinSdkKey = "";
    [Serialized] private List<string> m_testDevices = [];

    public static AdSettings instance => m_instance ??= SettingsAsset.load<AdSettings>("Settings/AdSettings");

    public string appLovinSdkKey => m_appLovinSdkKey;

    /// <summary>The developers' own devices, by the ids that ad networks know.</summary>
    public IReadOnlyList<string> testDevices => m_testDevices;
}
