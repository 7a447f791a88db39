namespace Fernhoof.Base;

/// <summary>Switches for people who work on the game; all off in what players get.</summary>
public class DebugSettings : BaseDebugSettings
{
    private static DebugSettings? m_instance;

    [Serialized] private int m_userLevel = 0;
    [Serialized] private FarmBuilding m_farmBuilding = new();
    [Serialized] private Race m_race = new();
    [Serialized] private Services m_services = new();

    public static DebugSettings instance => m_instance ??= SettingsAsset.load<DebugSettings>("Settings/DebugSettings");

    public int userLevel => m_userLevel;

    public FarmBuilding farmBuilding => m_farmBuilding;

    public Race race => m_race;

    public Services services => m_services;

    /// <summary>Levels of the buildings on a farm made for a trial.</summary>
    public class FarmBuilding
    {
        public int horseHouseLevel;
        public int trainingLevel;
        public int foalHouseLevel;
        public int groundLevel;
    }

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

        /// <summary>Nobody else looks for a race.</summary>
        public bool isWithoutOpponents;
    }
}
