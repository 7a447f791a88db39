namespace Fernhoof.Base;

/// <summary>The cipher pairs of this game.</summary>
public class AESSettings : BaseAESSettings
{
    private static AESSettings? m_instance;

    public static AESSettings instance => m_instance ??= SettingsAsset.load<AESSettings>("Settings/AESSettings");
}
