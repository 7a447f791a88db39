using System.Runtime.InteropServices;

namespace Fernhoof.Tests.Engine.Hosting;

/// <summary>Sends a window what the desktop would.</summary>
internal static partial class WindowMessages
{
    /// <summary>Skips the test where there is no display for a window.</summary>
    public static void NeedDisplay()
    {
        if (!OperatingSystem.IsLinux() || string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            Assert.Ignore("There is no display.");
    }

    public static void SendClose(string title) => Send(title, static (display, message) =>
    {
        // Type 33 is a message to a program; its data are the wish and a time.
        message[0] = 33;
        message[5] = XInternAtom(display, "WM_PROTOCOLS", 0);
        message[6] = 32;
        message[7] = XInternAtom(display, "WM_DELETE_WINDOW", 0);
    });

    /// <summary>Presses and lets go of the left mouse button, that many pixels from the upper left.</summary>
    public static void SendClick(string title, int x, int y)
    {
        Send(title, (_, message) => (message[0], message[8], message[10]) = (4, x | ((nint)y << 32), (nint)1 << 32));
        Send(title, (_, message) => (message[0], message[8], message[10]) = (5, x | ((nint)y << 32), (nint)1 << 32));
    }

    /// <summary>Turns the wheel up by a step, or down.</summary>
    public static void SendWheel(string title, bool isUp) =>
        Send(title, (_, message) => (message[0], message[10]) = (4, (nint)(isUp ? 4 : 5) << 32));

    /// <param name="title">Of the window.</param>
    /// <param name="code">Of the key on a usual keyboard, which is 36 for Enter.</param>
    public static void SendKey(string title, int code)
    {
        Send(title, (_, message) => (message[0], message[10]) = (2, (nint)code << 32));
        Send(title, (_, message) => (message[0], message[10]) = (3, (nint)code << 32));
    }

    /// <summary>Another program gets the keyboard, or the window gets it back.</summary>
    public static void SendFocus(string title, bool hasFocus) => Send(title, (_, message) => message[0] = hasFocus ? 9 : 10);

    /// <summary>Marks the window as minimised, as a window manager does.</summary>
    public static void Minimise(string title) => Reach(title, static (display, window) =>
    {
        nint state = XInternAtom(display, "WM_STATE", 0);
        nint[] minimised = [3, 0];
        _ = XChangeProperty(display, window, state, state, 32, 0, minimised, minimised.Length);
    });

    private static unsafe void Send(string title, Action<nint, nint[]> fill) => Reach(title, (display, window) =>
    {
        nint[] message = new nint[24];
        message[4] = window;
        fill(display, message);
        fixed (nint* data = message)
            _ = XSendEvent(display, window, 0, 0, data);
    });

    private static unsafe void Reach(string title, Action<nint, nint> act)
    {
        nint display = XOpenDisplay(0);
        nint root = XDefaultRootWindow(display);
        _ = XQueryTree(display, root, out _, out _, out nint* children, out uint count);
        nint window = 0;
        for (int i = 0; i < count; i++)
        {
            if (XFetchName(display, children[i], out nint name) != 0 && Marshal.PtrToStringUTF8(name) == title)
                window = children[i];
        }

        act(display, window);
        _ = XSync(display, 0);
        _ = XCloseDisplay(display);
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint* children, out uint count);

    [LibraryImport("libX11.so.6")]
    private static partial int XFetchName(nint display, nint window, out nint name);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XSendEvent(nint display, nint window, int propagates, nint mask, nint* message);

    [LibraryImport("libX11.so.6")]
    private static partial int XChangeProperty(nint display, nint window, nint property, nint type, int bits, int mode, nint[] data, int count);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discard);
}
