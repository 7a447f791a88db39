using System.Runtime.InteropServices;

namespace Engine.Hosting;

/// <summary>Keeps the display from going dark until it is disposed: a race is watched without touching anything. Where the system has no way to ask for it, nothing happens.</summary>
internal sealed partial class AwakeScreen : IDisposable
{
    private const uint Continuous = 0x80000000;
    private const uint DisplayRequired = 0x2;

    private nint _display;

    public AwakeScreen()
    {
        try
        {
            if (OperatingSystem.IsWindows())
                _ = SetThreadExecutionState(Continuous | DisplayRequired);
            else if (OperatingSystem.IsLinux())
                SuspendScreenSaver();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // A machine without these libraries has no screen saver that would listen.
        }
    }

    public void Dispose()
    {
        if (OperatingSystem.IsWindows())
            _ = SetThreadExecutionState(Continuous);
        // The wish ends with the connection that told it.
        if (_display != 0)
            _ = XCloseDisplay(_display);
        _display = 0;
    }

    private void SuspendScreenSaver()
    {
        _display = XOpenDisplay(0);
        // Asking a server that doesn't know the extension would end the process.
        if (_display == 0 || XScreenSaverQueryExtension(_display, out _, out _) == 0)
            return;
        XScreenSaverSuspend(_display, 1);
        _ = XFlush(_display);
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint flags);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libXss.so.1")]
    private static partial int XScreenSaverQueryExtension(nint display, out int firstEvent, out int firstError);

    [LibraryImport("libXss.so.1")]
    private static partial void XScreenSaverSuspend(nint display, int isSuspended);
}
