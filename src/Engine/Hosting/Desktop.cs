using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Diagnostics;

namespace Engine.Hosting;

/// <summary>
/// What the game asks of the desktop around it. Without a window nothing is opened: the log names the link instead.
/// The window's host sets <see cref="Opener"/> to <see cref="OpenForReal"/>.
/// </summary>
public static partial class Desktop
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

    /// <summary>Tells the player something while the game can't open a window. On Windows it returns when he has read it.</summary>
    public static void Alert(string title, string text)
    {
        const uint Warning = 0x30;
        if (OperatingSystem.IsWindows())
            _ = MessageBox(0, text, title, Warning);
        else
            NotifyForReal(title, text);
    }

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

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
