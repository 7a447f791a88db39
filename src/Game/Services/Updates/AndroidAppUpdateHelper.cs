using Engine.Hosting;

namespace Fernhoof.Services;

/// <summary>Tells of a newer version, once for each.</summary>
public class AndroidAppUpdateHelper(IAppUpdates? service = null)
{
    /// <summary>What the last check has found, new or not.</summary>
    public AppUpdate? update { get; private set; }

    /// <summary>Calls back once: true when there is a newer version that the player has not been told of.</summary>
    public void check(Component mono, Action<bool> callback)
    {
        if (!SystemHelper.isInternetReachable())
        {
            callback(false);
            return;
        }

        var settings = GameSettings.instance.versionCheck;
        (service ?? new WebAppUpdates(mono, settings.url)).find(Answer.once<AppUpdate?>(found =>
        {
            if (Logx.isActive)
                Logx.trace(found is null ? "appUpdateInfoResult is null" : "appUpdateInfoResult {0}", found?.versionCode);
            update = found;

            // A version that is no update now is none later either, so it is ticked off all the same.
            callback(found is not null && !isAlreadyCheck(found.versionCode) && isNewer(found));
        }, silence: null, settings.timeOut));
    }

    public static bool isAlreadyCheck(int versionCode)
    {
        string key = FormattableString.Invariant($"{AppInfo.Identifier}_VersionCode{versionCode}");
        if (PreferenceStore.Current.HasKey(key))
        {
            if (Logx.isActive)
                Logx.trace("isAlreadyChecked versionCode {0}", versionCode);
            return true;
        }

        PreferenceStore.Current.SetInt(key, 1);
        PreferenceStore.Current.Flush();
        return false;
    }

    private static bool isNewer(AppUpdate update) =>
        IosHelper.CompareVersions(update.version, AppInfo.Version) == (int)IosHelper.VersionComparisonResult.Greater;
}
