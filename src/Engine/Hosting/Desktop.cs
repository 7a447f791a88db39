using System.ComponentModel;
using System.Diagnostics;
using Engine.Diagnostics;

namespace Engine.Hosting;

/// <summary>
/// What the game asks of the desktop around it. Without a window nothing is opened: the log names the link instead.
/// The window's host sets <see cref="Opener"/> to <see cref="OpenForReal"/>.
/// </summary>
public static class Desktop
{
    public static Func<string, bool> Opener { get; set; } = static link =>
    {
        Log.Trace($"Link: {link}");
        return true;
    };

    /// <summary>
    /// Opens a web page or a prepared mail in the program that the player uses for it. False for any other kind of
    /// link: the desktop would start programs for those.
    /// </summary>
    public static bool OpenLink(string link) =>
        Uri.TryCreate(link, UriKind.Absolute, out Uri? uri)
        && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeMailto)
        && Opener(link);

    /// <summary>Shows a folder of the player's in his file manager.</summary>
    public static bool ShowFolder(string folder) => Directory.Exists(folder) && Opener(folder);

    public static bool OpenForReal(string link)
    {
        try
        {
            using Process? _ = Process.Start(new ProcessStartInfo(link) { UseShellExecute = true });
            return true;
        }
        catch (Exception exception) when (exception is Win32Exception or InvalidOperationException)
        {
            Log.Warning($"Nothing opens '{link}': {exception.Message}");
            return false;
        }
    }
}
