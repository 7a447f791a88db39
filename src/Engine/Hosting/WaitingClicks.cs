using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Hosting;

/// <summary>
/// The window's library only tells how the mouse buttons stand when it looks. While a picture takes long, a quick click begins
/// and ends between two looks; the tap of a finger always does on Windows. So this finds it among the messages for the window.
/// On a Mac the library looking several times a frame must do.
/// </summary>
internal static unsafe partial class WaitingClicks
{
    private const int ButtonPress = 4;
    private const int ButtonRelease = 5;

    // One bit for each button, numbered as the display of Linux does.
    private static uint s_pressed;
    private static uint s_released;

    /// <summary>Call it right before the library looks, on the thread of the window.</summary>
    public static void Find()
    {
        s_pressed = s_released = 0;
        if (!OperatingSystem.IsLinux())
            return;
        nint display = glXGetCurrentDisplay();
        if (display != 0)
            _ = XCheckIfEvent(display, out _, &Note, 0);
    }

    /// <summary>Windows only shows messages while the library looks: call it then, with each that comes to the window.</summary>
    public static void Hear(uint message)
    {
        // For each button there is one when it goes down, one when it goes up, and one for a double click.
        const uint First = 0x201;
        uint kind = message - First;
        if (kind >= 9)
            return;
        uint bit = GetBit((kind / 3) switch { 0 => MouseButton.Left, 1 => MouseButton.Right, _ => MouseButton.Middle });
        if (kind % 3 == 1)
            s_released |= bit;
        else
            s_pressed |= bit;
    }

    /// <summary>Whether the button was both pressed and let go.</summary>
    public static bool Contain(MouseButton button) => (s_pressed & s_released & GetBit(button)) != 0;

    private static uint GetBit(MouseButton button) => 1u << (button switch { MouseButton.Left => 1, MouseButton.Middle => 2, _ => 3 });

    // Says no to each message, which leaves all of them where they are.
    [UnmanagedCallersOnly]
    private static int Note(nint display, Message* message, nint unused)
    {
        if (message->Type == ButtonPress)
            s_pressed |= 1u << (int)message->Button;
        else if (message->Type == ButtonRelease)
            s_released |= 1u << (int)message->Button;
        return 0;
    }

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial int XCheckIfEvent(nint display, out Message found, delegate* unmanaged<nint, Message*, nint, int> asks, nint argument);

    /// <summary>Any message of the display; the button only means something in those of the mouse.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct Message
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(84)]
        public uint Button;
    }
}
