using System.Runtime.InteropServices;
using Engine.Hosting;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Hosting;

/// <summary>Presses the close button of a real window as the desktop does. Without a display it is skipped.</summary>
[SingleThreaded]
public partial class CloseButtonTests
{
    private const string Title = "Close me";

    /// <summary>The window listens several times a frame, and must not miss the press at any of them.</summary>
    [TestCase(1)]
    [TestCase(5)]
    public void isNeverMissed(int frame)
    {
        if (!OperatingSystem.IsLinux() || string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            Assert.Ignore("There is no display.");
        using var host = new WindowHost(new WindowOptions { Title = Title, Width = 640, Height = 400 });
        var press = new Press { AtFrame = frame };
        host.World.Add(new SceneObject("Press") { Components = [press] });

        for (int i = 0; i < frame + 5 && !host.World.HasQuit; i++)
            host.Frame();

        Assert.That(host.World.HasQuit);
    }

    /// <summary>In the middle of a frame, after the window has looked for it.</summary>
    private sealed class Press : Component
    {
        public int AtFrame { get; init; }

        private int m_frame;

        protected override void OnUpdate()
        {
            if (++m_frame == AtFrame)
                SendClose();
        }
    }

    private static unsafe void SendClose()
    {
        nint display = XOpenDisplay(0);
        nint root = XDefaultRootWindow(display);
        _ = XQueryTree(display, root, out _, out _, out nint* children, out uint count);
        nint window = 0;
        for (int i = 0; i < count; i++)
        {
            if (XFetchName(display, children[i], out nint name) != 0 && Marshal.PtrToStringUTF8(name) == Title)
                window = children[i];
        }

        // Type 33 is a message to a program; its data are the wish and a time.
        nint* message = stackalloc nint[24];
        new Span<nint>(message, 24).Clear();
        message[0] = 33;
        message[4] = window;
        message[5] = XInternAtom(display, "WM_PROTOCOLS", 0);
        message[6] = 32;
        message[7] = XInternAtom(display, "WM_DELETE_WINDOW", 0);
        _ = XSendEvent(display, window, 0, 0, message);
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
    private static partial int XSync(nint display, int discard);
}
