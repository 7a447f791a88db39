using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Hosting;

/// <summary>
/// The window's library only tells how the mouse buttons stand when it looks, and where the pointer is then. While a picture
/// takes long, a quick click begins and ends between two looks, and the pointer has gone on from where it was made; the tap of
/// a finger always begins and ends so on Windows. Of the wheel it tells one step, however many there were. So this finds them
/// among the messages for the window. On a Mac the library looking several times a frame must do.
/// </summary>
internal static unsafe partial class WaitingClicks
{
    private const int ButtonPress = 4;
    private const int ButtonRelease = 5;

    private static readonly List<Change> s_found = [];

    /// <summary>What the buttons did between the last two looks, in order.</summary>
    public static IReadOnlyList<Change> Found => s_found;

    /// <summary>Steps of the wheel between the last two looks, of which the library only tells the last one. Null when none was found, as always on a Mac.</summary>
    public static Vector2? Turned { get; private set; }

    /// <summary>Call it right before the library looks, on the thread of the window.</summary>
    public static void Find()
    {
        s_found.Clear();
        Turned = null;
        if (!OperatingSystem.IsLinux())
            return;
        nint display = glXGetCurrentDisplay();
        if (display != 0)
            _ = XCheckIfEvent(display, out _, &Note, 0);
    }

    /// <summary>Windows only shows messages while the library looks: call it then, with each that comes to the window.</summary>
    /// <param name="message">Its number.</param>
    /// <param name="turn">In messages of the wheel, how far: 120 a step, in the upper half of 32 bits.</param>
    /// <param name="place">In messages of the mouse, where the pointer was: across in the lower 16 bits, down in the next.</param>
    public static void Hear(uint message, nint turn, nint place)
    {
        // For each button there is one when it goes down, one when it goes up, and one for a double click.
        const uint First = 0x201;
        const uint Wheel = 0x20A, WheelAcross = 0x20E;
        const float Step = 120f;
        if (message == Wheel)
            Turn(0f, (short)(turn >> 16) / Step);
        else if (message == WheelAcross)
            Turn(-(short)(turn >> 16) / Step, 0f);
        uint kind = message - First;
        if (kind >= 9)
            return;
        var button = (kind / 3) switch { 0 => MouseButton.Left, 1 => MouseButton.Right, _ => MouseButton.Middle };
        s_found.Add(new(button, kind % 3 != 1, new((short)place, (short)(place >> 16))));
    }

    private static void Turn(float across, float up) => Turned = (Turned ?? Vector2.Zero) + new Vector2(across, up);

    // Says no to each message, which leaves all of them where they are.
    [UnmanagedCallersOnly]
    private static int Note(nint display, Message* message, nint unused)
    {
        // The steps of the wheel have numbers too: up, down, left and right.
        if (message->Type == ButtonPress && message->Button is >= 4 and <= 7)
            Turn(message->Button switch { 6 => 1f, 7 => -1f, _ => 0f }, message->Button switch { 4 => 1f, 5 => -1f, _ => 0f });
        if (message->Type is ButtonPress or ButtonRelease && message->Button is >= 1 and <= 3)
        {
            var button = message->Button switch { 1 => MouseButton.Left, 2 => MouseButton.Middle, _ => MouseButton.Right };
            s_found.Add(new(button, message->Type == ButtonPress, new(message->X, message->Y)));
        }
        return 0;
    }

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial int XCheckIfEvent(nint display, out Message found, delegate* unmanaged<nint, Message*, nint, int> asks, nint argument);

    /// <param name="Button">Went down or up.</param>
    /// <param name="IsDown">Which of the two.</param>
    /// <param name="Place">Where the pointer was, in pixels from the upper left.</param>
    public readonly record struct Change(MouseButton Button, bool IsDown, Vector2 Place);

    /// <summary>Any message of the display; place and button only mean something in those of the mouse.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct Message
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(64)]
        public int X;

        [FieldOffset(68)]
        public int Y;

        [FieldOffset(84)]
        public uint Button;
    }
}
