namespace Fernhoof;

/// <summary>Switches for people who work on the game; all off in what players get.</summary>
public class DebugSettings : BaseDebugSettings
{
    private static DebugSettings? m_instance;

    [Serialized] private Race m_race = new();
    [Serialized] private Services m_services = new();

    public static DebugSettings instance => m_instance ??= SettingsAsset.load<DebugSettings>("Settings/DebugSettings");

    public Race race => m_race;

    public Services services => m_services;

    public class Race
    {
        public float raceTimeScale = 1f;
    }

    /// <summary>Makes the services inside the game behave as real ones do on a bad day.</summary>
    public class Services
    {
        public bool isOffline;

        /// <summary>Breaks are never ready.</summary>
        public bool isWithoutAds;

        /// <summary>A break that is ready can't be shown.</summary>
        public bool isAdBroken;
    }
}
