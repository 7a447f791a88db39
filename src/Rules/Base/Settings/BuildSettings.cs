namespace Fernhoof.Base;

/// <summary>The scenes that belong to this game.</summary>
public class BuildSettings : BaseBuildSettings
{
    private static BuildSettings? m_instance;

    public static BuildSettings instance => m_instance ??= SettingsAsset.load<BuildSettings>("Settings/BuildSettings");
}
