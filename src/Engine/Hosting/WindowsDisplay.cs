/*
 * Tries on a small hidden window whether the driver makes the OpenGL context that is wanted, and
 * listens to the messages of a real one. CanDraw stands alone and takes down what it set up.
 * WatchLoss puts Hear before the window's own procedure; from then on Hear reports the end of the
 * session, feeds WaitingClicks and passes each message on. Callback and former procedure are
 * static, so this serves one window at a time.
 */
using System.Runtime.InteropServices;

namespace Engine.Hosting;

/// <summary>How <see cref="DisplayServer"/> asks Windows.</summary>
internal static unsafe partial class WindowsDisplay
{
    private const int WindowProcedure = -4;
    private const uint SessionEnds = 0x16;

    private static Action? s_lost;
    private static nint s_before;

    public static bool CanDraw()
    {
        nint window = CreateWindowEx(0, "STATIC", "", 0, 0, 0, 1, 1, 0, 0, 0, 0);
        nint device = GetDC(window);
        var format = new PixelFormat { Size = (ushort)sizeof(PixelFormat), Version = 1, Flags = PixelFormat.Drawn, ColorBits = 24, DepthBits = 24 };
        _ = SetPixelFormat(device, ChoosePixelFormat(device, format), format);
        // Only with an old context can one ask for a new one.
        nint old = wglCreateContext(device);
        // wglGetProcAddress only answers while a context is current. If a step before failed there
        // is none, and the result is false without a check of each step.
        _ = wglMakeCurrent(device, old);
        bool canDraw = CanCreateContext(device);
        _ = wglMakeCurrent(0, 0);
        _ = wglDeleteContext(old);
        _ = ReleaseDC(window, device);
        _ = DestroyWindow(window);
        return canDraw;
    }

    /// <summary>Calls back when the player signs out or shuts the computer down. Windows ends the process right after.</summary>
    public static void WatchLoss(nint window, Action? lost)
    {
        // With a callback already set, a new one only takes its place: a second hook would store
        // Hear itself in s_before, and each message would go round without end. Null drops the
        // callback but leaves the hook, so WaitingClicks still hears.
        if (s_lost is null && lost is not null)
            s_before = SetWindowLongPtr(window, WindowProcedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Hear);
        s_lost = lost;
    }

    private static bool CanCreateContext(nint device)
    {
        var create = (delegate* unmanaged<nint, nint, int*, nint>)wglGetProcAddress("wglCreateContextAttribsARB");
        if (create is null)
            return false;

        nint context;
        fixed (int* wanted = DisplayServer.WantedContext)
            context = create(device, 0, wanted);
        // The trial context goes at once; one that can't be deleted counts as a no.
        return context != 0 && wglDeleteContext(context) != 0;
    }

    /// <summary>
    /// Windows calls this through the pointer, so no exception may leave it: that would end the
    /// process.
    /// </summary>
    [UnmanagedCallersOnly]
    private static nint Hear(nint window, uint message, nint first, nint second)
    {
        // The first value tells whether the end is certain.
        if (message == SessionEnds && first != 0)
            s_lost?.Invoke();
        WaitingClicks.Hear(message, first, second);
        // Without this the library would get no messages, and the window would neither react nor
        // close.
        return CallWindowProc(s_before, window, message, first, second);
    }

    [LibraryImport("user32", EntryPoint = "CreateWindowExW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial nint CreateWindowEx(uint extra, string kind, string title, uint style, int x, int y, int width, int height, nint parent, nint menu, nint program, nint data);

    [LibraryImport("user32")]
    private static partial int DestroyWindow(nint window);

    [LibraryImport("user32")]
    private static partial nint GetDC(nint window);

    [LibraryImport("user32")]
    private static partial int ReleaseDC(nint window, nint device);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int index, nint value);

    /// <summary>
    /// What SetWindowLongPtr returned may be a handle instead of an address, so s_before must be
    /// called through this.
    /// </summary>
    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);

    [LibraryImport("gdi32")]
    private static partial int ChoosePixelFormat(nint device, in PixelFormat wanted);

    [LibraryImport("gdi32")]
    private static partial int SetPixelFormat(nint device, int format, in PixelFormat wanted);

    [LibraryImport("opengl32")]
    private static partial nint wglCreateContext(nint device);

    [LibraryImport("opengl32")]
    private static partial int wglDeleteContext(nint context);

    [LibraryImport("opengl32")]
    private static partial int wglMakeCurrent(nint device, nint context);

    [LibraryImport("opengl32", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint wglGetProcAddress(string name);

    /// <summary>
    /// Laid out as Windows expects, 40 bytes in all. The gaps between the offsets are settings
    /// without a name here, which stay zero.
    /// </summary>
    [StructLayout(LayoutKind.Explicit, Size = 40)]
    private struct PixelFormat
    {
        /// <summary>Into a window, by OpenGL, with a picture to draw and one to show.</summary>
        public const uint Drawn = 0x4 | 0x20 | 0x1;

        [FieldOffset(0)]
        public ushort Size;

        [FieldOffset(2)]
        public ushort Version;

        [FieldOffset(4)]
        public uint Flags;

        [FieldOffset(9)]
        public byte ColorBits;

        [FieldOffset(23)]
        public byte DepthBits;
    }
}
