using System.Globalization;

namespace Fernhoof.Online;

/// <summary>Keeps a copy of the whole game in a safe place, and brings it back.</summary>
public abstract class SocialCloud
{
    public enum eResult
    {
        SUCCESS = 0,
        INTERNET_REACHABLE = 1,
        NOT_LOGIN = 2,
        FAIL = 3,
    }

    // Copies once bore the local time of their place: none of them was later than what clocks showed there.
    private static readonly TimeSpan s_farthestEast = TimeSpan.FromHours(14);

    protected string m_filename = "";

    public static SocialCloud create() => new GoogleCloud(FolderSavedGames.ofPlayer());

    public void initialize(string filename) => m_filename = filename;

    public eResult isValid() =>
        !SystemHelper.isInternetReachable() ? eResult.INTERNET_REACHABLE : isLoggedIn() ? eResult.SUCCESS : eResult.NOT_LOGIN;

    public abstract bool isLoggedIn();

    public abstract void login(Action<bool, string> callback);

    public abstract void save(Action<eResult> callback);

    /// <summary>Replaces the game by its copy. On any other answer than SUCCESS nothing has changed.</summary>
    public abstract void load(Action<eResult> callback);

    /// <summary>When the copy was made, as players read it; null when there is none.</summary>
    public abstract void getSavedDataTime(Action<string?> callback);

    /// <summary>Whether the copy there holds what this farm does not: another computer may have made it.</summary>
    public virtual void isFromElsewhere(Action<bool> callback) => callback(false);

    public static string getNowSavedTimeString() =>
        Clock.Current.Now.ToString("g", CultureInfo.CurrentCulture);

    /// <summary>Later is longer: of two copies the newer one wins, wherever on earth they were made.</summary>
    public static long getPlayedTime() => Clock.Current.Moment.ToOffset(s_farthestEast).Ticks;
}
