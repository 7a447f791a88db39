using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Hosting;

/// <summary>
/// Asks the display what the window's library doesn't survive: whether it can draw at all, and to be told when it goes. Here
/// stands how Linux is asked. A Mac always has a display, and asks the window to close first.
/// </summary>
internal static unsafe partial class DisplayServer
{
    private const int RenderTypes = 0x8011;
    private const int RgbaBit = 1;
    private const int MajorVersion = 0x2091;
    private const int MinorVersion = 0x2092;
    private const int ProfileMask = 0x9126;
    private const int CoreProfile = 1;

    private static Action? s_lost;

    /// <summary>What a context must be able to do, as both Linux and Windows are asked for it.</summary>
    public static ReadOnlySpan<int> WantedContext => [MajorVersion, 3, MinorVersion, 3, ProfileMask, CoreProfile, 0];

    /// <summary>Whether a window with OpenGL 3.3 can be opened.</summary>
    public static bool CanDraw()
    {
        if (OperatingSystem.IsWindows())
            return WindowsDisplay.CanDraw();
        if (!OperatingSystem.IsLinux())
            return true;

        try
        {
            nint display = XOpenDisplay(0);
            if (display == 0)
                return false;

            // What the display refuses is an error to it, and errors end the process unless somebody takes them.
            nint before = XSetErrorHandler(&Ignore);
            bool canDraw = glXQueryExtension(display, out _, out _) != 0 && CanCreateContext(display);
            _ = XSync(display, 0);
            _ = XSetErrorHandler((delegate* unmanaged<nint, nint, int>)before);
            _ = XCloseDisplay(display);
            return canDraw;
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            return false;
        }
    }

    /// <summary>
    /// Calls back when the display is gone: its server has ended, or the connection to it, or the player's session. The process
    /// ends right after, so this is the last moment to save. Needs a window. Null stops it.
    /// </summary>
    public static void WatchLoss(Action? lost)
    {
        if (OperatingSystem.IsWindows())
            WindowsDisplay.WatchLoss((nint)Raylib.GetWindowHandle(), lost);
        if (!OperatingSystem.IsLinux())
            return;
        if (s_lost is null && lost is not null)
            _ = XSetIOErrorHandler(&Lose);
        s_lost = lost;
    }

    private static bool CanCreateContext(nint display)
    {
        int* colored = stackalloc int[] { RenderTypes, RgbaBit, 0 };
        nint* configurations = glXChooseFBConfig(display, XDefaultScreen(display), colored, out int count);
        var create = (delegate* unmanaged<nint, nint, nint, int, int*, nint>)glXGetProcAddressARB("glXCreateContextAttribsARB");
        if (configurations is null || count == 0 || create is null)
            return false;

        nint context;
        fixed (int* wanted = WantedContext)
            context = create(display, configurations[0], 0, 1, wanted);
        _ = XFree((nint)configurations);
        if (context != 0)
            glXDestroyContext(display, context);
        return context != 0;
    }

    [UnmanagedCallersOnly]
    private static int Ignore(nint display, nint error) => 0;

    [UnmanagedCallersOnly]
    private static int Lose(nint display)
    {
        // Once: what follows may touch the display again.
        Action? lost = s_lost;
        s_lost = null;
        lost?.Invoke();
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XDefaultScreen(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discard);

    [LibraryImport("libX11.so.6")]
    private static partial int XFree(nint data);

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged<nint, int> handler);

    [LibraryImport("libGL.so.1")]
    private static partial int glXQueryExtension(nint display, out int errorBase, out int eventBase);

    [LibraryImport("libGL.so.1")]
    private static partial nint* glXChooseFBConfig(nint display, int screen, int* attributes, out int count);

    [LibraryImport("libGL.so.1", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint glXGetProcAddressARB(string name);

    [LibraryImport("libGL.so.1")]
    private static partial void glXDestroyContext(nint display, nint context);
}
