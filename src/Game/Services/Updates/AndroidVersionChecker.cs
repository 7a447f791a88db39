using System.Collections;
using System.Text;
using Engine.Hosting;

namespace Fernhoof.Services;

/// <summary>Reads the version of the game from its page in the store, and compares it with the one that runs.</summary>
public class AndroidVersionChecker
{
    private const string VersionHeading = "Current Version";

    /// <summary>The name that the page's own style sheet gives to each value.</summary>
    private const string ValueMark = "htlgb";

    private const int LongestValue = 100;

    /// <summary>
    /// Calls back once: whether the store has another version, and which one. The player hears of each version at most
    /// maxCheckCount times. Of the time-out only whole seconds count.
    /// </summary>
    public void check(Component mono, int maxCheckCount, float timeOut, Action<bool, string?> callback)
    {
        if (SystemHelper.isInternetReachable())
            mono.StartRoutine(coCheck(maxCheckCount, timeOut, callback));
        else
            callback(false, null);
    }

    public static bool isAlreadyCheck(int maxCheckCount, string playStoreVersion)
    {
        int count = PreferenceStore.Current.GetInt(playStoreVersion, 0);
        if (PreferenceStore.Current.HasKey(playStoreVersion) && count >= maxCheckCount)
            return true;

        PreferenceStore.Current.SetInt(playStoreVersion, count + 1);
        PreferenceStore.Current.Flush();
        return false;
    }

    private static IEnumerator coCheck(int maxCheckCount, float timeOut, Action<bool, string?> callback)
    {
        string url = SystemHelper.getMarketUrl(AppInfo.Identifier) + "&hl=en";
        Logx.trace("android client version check httpUrl {0}", url);
        using var download = new Download(url);
        var time = World.Current.Time;
        double end = time.UnscaledElapsed + (int)timeOut;
        yield return Wait.Until(() => download.IsDone || time.UnscaledElapsed >= end);

        if (download.Bytes is not { } page)
        {
            Logx.trace("client version check error : {0}", download.Error ?? "No answer in time.");
            callback(false, null);
            yield break;
        }

        string? version = findVersion(Encoding.UTF8.GetString(page));
        Logx.trace("play store version {0}", version);
        if (version is null || isAlreadyCheck(maxCheckCount, version))
        {
            callback(false, null);
            yield break;
        }

        Logx.trace("client version curVersion {0}", AppInfo.Version);
        bool isOther = version.Trim() != AppInfo.Version;
        callback(isOther, isOther ? version : null);
    }

    /// <summary>The value stands behind the second mark after the heading. Null when the page looks different.</summary>
    private static string? findVersion(string page)
    {
        try
        {
            string value = page.Split(VersionHeading)[1];
            value = value.Substring(findMark(value), LongestValue);
            value = value[(findMark(value) + 1)..];
            return value[(value.IndexOf('>', StringComparison.Ordinal) + 1)..value.IndexOf('<', StringComparison.Ordinal)];
        }
        catch (Exception e) when (e is IndexOutOfRangeException or ArgumentOutOfRangeException)
        {
            return null;
        }
    }

    private static int findMark(string text) => text.IndexOf(ValueMark, StringComparison.Ordinal) + ValueMark.Length;
}
