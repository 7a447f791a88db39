/*
 * Puts the game's questions and wishes to the current device. The API level is read out of the
 * device's system text, its pictures become links, and a lookup that fails counts as not
 * installed. Sharing runs as a routine on the given component: it waits for the end of the frame,
 * captures if asked, shares the file if it exists and then calls back. Lookups, gallery and
 * routine catch the exceptions that isDeviceFault names; others pass through.
 */
using System.Collections;
using System.Globalization;

namespace Fernhoof.Services;

/// <summary>What the game wants of the device it runs on.</summary>
public static class AndroidHelper
{
    /// <summary>
    /// The highest level for which isOreoOver is false: 25 gives false and 26 true. An unknown
    /// level is 0 and gives false too.
    /// </summary>
    private const int OreoApiLevel = 25;

    /// <summary>
    /// With the dot, as Path.GetExtension returns it.
    /// </summary>
    private static readonly string[] s_imageExtensions = [".png", ".jpg", ".jpeg"];

    /// <summary>Tests may put another one here.</summary>
    public static IDevice device { get; set; } = new DesktopDevice();

    /// <summary>Grows with each version of the system; 0 when it is not known.</summary>
    public static int getApiLevel()
    {
        string system = device.operatingSystem;
        int dash = system.IndexOf('-', StringComparison.Ordinal);
        if (dash < 0)
            return 0;

        // Takes at most three characters: "Desktop API-36 / Linux" gives "36 ", and the parse
        // allows the blank at the end. Math.Min keeps Substring inside a text that ends sooner; a
        // dash at the very end leaves an empty text, and so 0.
        string level = system.Substring(dash + 1, Math.Min(3, system.Length - dash - 1));
        return int.TryParse(level, CultureInfo.InvariantCulture, out int number) ? number : 0;
    }

    public static bool isOreoOver() => getApiLevel() > OreoApiLevel;

    public static bool isAppInstalled(string packageName)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(packageName), "packageName is null or empty");
        try
        {
            return device.canLaunch(packageName);
        }
        catch (Exception e) when (isDeviceFault(e))
        {
            if (Logx.isActive)
                Logx.error("exception{0}", e.Message);
            return false;
        }
    }

    /// <summary>Links to the player's pictures; as many as were found when the device stops answering.</summary>
    /// <param name="limit">0 for all.</param>
    public static List<string> getAllGalleryImagePaths(int limit)
    {
        var links = new List<string>();
        try
        {
            // The loop stands inside the try because the paths may be fetched while it runs: a
            // fault halfway still leaves the links added before it.
            foreach (string path in device.images.Where(isImage))
            {
                links.Add("file:///" + path);
                // Checked after adding, so a limit of 3 stops at the third link.
                if (limit > 0 && links.Count >= limit)
                    break;
            }
        }
        catch (Exception e) when (isDeviceFault(e))
        {
            Logx.exception(e);
        }

        return links;
    }

    /// <summary>Lets the player share a picture of the screen: a new one, or with needCapture off the one taken before.</summary>
    public static void shareScreenShot(Component mono, string title, string description, string filename, bool needCapture, Action? callback)
    {
        assertShare(mono, title, description, filename);
        mono.StartRoutine(coShareScreenShot(filename, needCapture, path => callAndroidFileProvider(path, title, description), callback));
    }

    public static void callAndroidFileProvider(string fullPath, string title, string description) => device.share(fullPath, title, description);

    internal static void assertShare(Component mono, string title, string description, string filename)
    {
        if (!Logx.isActive)
            return;

        Logx.assert(mono is not null, "mono is null");
        Logx.assert(!string.IsNullOrEmpty(title), "title is null or empty");
        Logx.assert(!string.IsNullOrEmpty(description), "description is null or empty");
        Logx.assert(!string.IsNullOrEmpty(filename), "filename is null or empty");
    }

    internal static IEnumerator coShareScreenShot(string filename, bool needCapture, Action<string> share, Action? callback)
    {
        yield return Wait.EndOfFrame;
        string path = GraphicHelper.getScreenShotFullPath(filename);
        // With needCapture off, a file already stored under this name is used. After a capture
        // only the file matters here, so the texture is disposed of.
        if (needCapture)
            yield return GraphicHelper.coCaptureScreenShot(path, static texture => texture?.Dispose());

        if (File.Exists(path))
            tryShare(path, share);
        else if (Logx.isActive)
            Logx.trace("Not exist screen shopt {0}", path);
        // Comes also when there was no file or the device failed to share it, so it tells that the
        // attempt is over, not that it succeeded.
        callback?.Invoke();
    }

    /// <summary>
    /// Ends a device fault here, so that the routine still reaches its callback.
    /// </summary>
    private static void tryShare(string path, Action<string> share)
    {
        if (Logx.isActive)
            Logx.trace("share exist file {0}", path);
        try
        {
            share(path);
        }
        catch (Exception e) when (isDeviceFault(e))
        {
            Log.Warning($"The picture could not be shared: {e.Message}");
        }
    }

    private static bool isImage(string path) => s_imageExtensions.Contains(Path.GetExtension(path), StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Covers missing files and folders too, as their exceptions derive from IOException.
    /// </summary>
    private static bool isDeviceFault(Exception e) => e is IOException or UnauthorizedAccessException or InvalidOperationException;
}
