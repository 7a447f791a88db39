using Engine.Hosting;

namespace Fernhoof;

/// <summary>Tells of a newer version, once for each.</summary>
public class AndroidAppUpdateHelper
{
    /// <summary>Calls back once, with null when there is nothing new or the player knows already.</summary>
    public void check(IAppUpdates service, float timeOut, Action<AppUpdate?> callback) =>
        service.find(Answer.once<AppUpdate?>(
            update => callback(update is not null && isNewer(update) && !isAlreadyCheck(update.versionCode) ? update : null), silence: null, timeOut));

    public static bool isAlreadyCheck(int versionCode)
    {
        string key = FormattableString.Invariant($"{AppInfo.Name}_VersionCode{versionCode}");
        if (PreferenceStore.Current.HasKey(key))
            return true;

        PreferenceStore.Current.SetInt(key, 1);
        PreferenceStore.Current.Flush();
        return false;
    }

    private static bool isNewer(AppUpdate update) =>
        Version.TryParse(update.version, out var offered) && Version.TryParse(AppInfo.Version, out var present) && offered > present;
}
