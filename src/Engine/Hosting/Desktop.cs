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

    /// <summary>As <see cref="Opener"/>, for notes. It may be called from any thread.</summary>
    public static Func<string, string, bool> Notifier { get; set; } = static (title, text) =>
    {
        Log.Trace($"Note: {title}: {text}");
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

    /// <summary>Shows a short note outside the window. False when this desktop has no way to.</summary>
    public static bool Notify(string title, string text) => Notifier(title, text);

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

    /// <summary>What comes after the two dashes is text, also if it begins with one.</summary>
    internal static string[] GetNoteArguments(string title, string text) => ["--app-name", title, "--", title, text];

    /// <summary>By the program that most Linux desktops have for it.</summary>
    public static bool NotifyForReal(string title, string text)
    {
        try
        {
            using Process? _ = Process.Start(new ProcessStartInfo("notify-send", GetNoteArguments(title, text)));
            return true;
        }
        catch (Exception exception) when (exception is Win32Exception or InvalidOperationException)
        {
            Log.Warning($"This desktop shows no notes: {exception.Message}");
            return false;
        }
    }
}
