namespace MurvexHelper;

/// <summary>What any game of this framework is configured with: links, file names, the update check.</summary>
public class BaseGameSettings
{
    [Serialized] private App m_app = new();
    [Serialized] private VersionCheck m_versionCheck = new();

    public App app => m_app;

    public VersionCheck versionCheck => m_versionCheck;

    public class App
    {
        public string privacyUrl = "";
        public string facebookUrl = "";

        /// <summary>A list of the maker's other games; empty: the one that ships.</summary>
        public string moreGamesUrl = "";

        /// <summary>Where error reports go.</summary>
        public string helpMailAddress = "";

        public string screenShotFileName = "Temp_ScreenShotName.png";

        /// <summary>Name of a photo in the player's own pictures.</summary>
        public string galleryFileName = "ScreenShotName.png";

        public string cloudFileName = "CloudFileName";
        public string country = "world";

        /// <summary>The name of the game at its league service.</summary>
        public string leagueTitleId = "fernhoof";
    }

    public class VersionCheck
    {
        /// <summary>A small file that names the newest version; empty: nobody is asked.</summary>
        public string url = "";

        /// <summary>Begin of the address of the store's pages; empty: the game is in no store.</summary>
        public string storeHost = "";

        /// <summary>So often the player hears of one version in the store.</summary>
        public int checkCount = 1;

        /// <summary>Seconds.</summary>
        public float timeOut = 3f;
    }
}
