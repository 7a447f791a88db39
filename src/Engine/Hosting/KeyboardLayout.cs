/*
 * Turns a key, named by its place on an American keyboard, into the letter that the player's
 * layout puts there. FindLetter takes the key's number from A as an index into a table of hardware
 * codes and asks Windows, macOS or, on other systems, X11. The platform helpers answer with a zero
 * character when they find nothing, and FindLetter turns that and all else outside A to Z into
 * null. Nothing is cached, so each call sees the layout of that moment.
 */
using System.Runtime.InteropServices;
using Engine.Input;

namespace Engine.Hosting;

/// <summary>
/// Asks the system which letters the player's keyboard has. The window's library knows, but keeps it to itself: it tells keys by
/// their place on an American keyboard.
/// </summary>
internal static unsafe partial class KeyboardLayout
{
    private const string Carbon = "/System/Library/Frameworks/Carbon.framework/Carbon";
    private const string CoreFoundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";
    private const uint ToVirtualKey = 1;
    private const uint CoreKeyboard = 0x100;
    /// <summary>
    /// X11 counts key codes from 8: the place of A, 0x1E or 30, becomes 38.
    /// </summary>
    private const int FirstXCode = 8;
    private const int Groups = 4;
    private const ushort AsShown = 3;
    private const uint NoDeadKeys = 1;

    // By their places on an American keyboard, A to Z: as PCs number the keys, and as Macs do.
    private static ReadOnlySpan<byte> PcCodes =>
        [0x1E, 0x30, 0x2E, 0x20, 0x12, 0x21, 0x22, 0x23, 0x17, 0x24, 0x25, 0x26, 0x32, 0x31, 0x18, 0x19, 0x10, 0x13, 0x1F, 0x14, 0x16, 0x2F, 0x11, 0x2D, 0x15, 0x2C];

    /// <summary>
    /// In the same order as PcCodes, since one index serves both. Zero is a real code here, that of
    /// A.
    /// </summary>
    private static ReadOnlySpan<byte> MacCodes =>
        [0x00, 0x0B, 0x08, 0x02, 0x0E, 0x03, 0x05, 0x04, 0x22, 0x26, 0x28, 0x25, 0x2E, 0x2D, 0x1F, 0x23, 0x0C, 0x0F, 0x01, 0x11, 0x20, 0x09, 0x0D, 0x07, 0x10, 0x06];

    /// <summary>The letter from A to Z on a letter's key; null when it has none, or nobody knows.</summary>
    public static char? FindLetter(Key key)
    {
        // Relies on Key listing A to Z without gaps, in the order of the tables.
        int index = key - Key.A;
        if (index is < 0 or > 25)
            return null;

        try
        {
            char letter = OperatingSystem.IsWindows() ? (char)MapVirtualKey(PcCodes[index], ToVirtualKey)
                : OperatingSystem.IsMacOS() ? AskMac(MacCodes[index])
                : AskX((byte)(PcCodes[index] + FirstXCode));
            // On a French layout Key.Q has index 16 and code 0x10, and Windows answers 'A'. X11
            // and macOS give small letters, hence the upper case; a comma or an accented letter
            // ends as null.
            return char.IsAsciiLetter(letter) ? char.ToUpperInvariant(letter) : null;
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            return null;
        }
    }

    /// <summary>Who writes in two alphabets has a layout for each. The one in use comes first.</summary>
    private static char AskX(byte code)
    {
        nint display = XOpenDisplay(0);
        if (display == 0)
            return default;

        // Room for the whole Xkb state record. Only its first byte is read, the group in use.
        byte* state = stackalloc byte[32];
        _ = XkbGetState(display, CoreKeyboard, state);
        char letter = default;
        for (int i = 0; i < Groups && !char.IsAsciiLetter(letter); i++)
        {
            // Starts at the group in use and wraps around: from group 1 the order is 1, 2, 3, 0.
            // Level 0 is the key without Shift.
            nuint sign = XkbKeycodeToKeysym(display, code, (*state + i) % Groups, 0);
            // Latin key symbols equal ASCII. A Cyrillic one lies above, counts as none, and the
            // loop tries the next group.
            letter = sign < 0x80 ? (char)sign : default;
        }
        _ = XCloseDisplay(display);
        return letter;
    }

    private static char AskMac(ushort code)
    {
        // The export is the address of a variable that holds the property's name, so it is read
        // through once.
        nint property = *(nint*)NativeLibrary.GetExport(NativeLibrary.Load(Carbon), "kTISPropertyUnicodeKeyLayoutData");
        nint source = TISCopyCurrentASCIICapableKeyboardLayoutInputSource();
        nint data = source == 0 ? 0 : TISGetInputSourceProperty(source, property);
        ushort letter = 0;
        uint dead = 0;
        if (data != 0)
            _ = UCKeyTranslate(CFDataGetBytePtr(data), code, AsShown, 0, LMGetKbdType(), NoDeadKeys, ref dead, 1, out _, &letter);
        // The Copy call made this reference ours to release. The layout data belongs to the
        // source, so this must come after the translation.
        if (source != 0)
            CFRelease(source);
        return (char)letter;
    }

    [LibraryImport("user32", EntryPoint = "MapVirtualKeyW")]
    private static partial uint MapVirtualKey(uint code, uint kind);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XkbGetState(nint display, uint device, byte* state);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XkbKeycodeToKeysym(nint display, byte code, int group, int level);

    [LibraryImport(Carbon)]
    private static partial nint TISCopyCurrentASCIICapableKeyboardLayoutInputSource();

    [LibraryImport(Carbon)]
    private static partial nint TISGetInputSourceProperty(nint source, nint property);

    [LibraryImport(Carbon)]
    private static partial byte LMGetKbdType();

    [LibraryImport(Carbon)]
    private static partial int UCKeyTranslate(
        nint layout, ushort code, ushort action, uint modifiers, uint keyboard, uint options, ref uint dead, nuint most, out nuint length, ushort* text);

    [LibraryImport(CoreFoundation)]
    private static partial nint CFDataGetBytePtr(nint data);

    [LibraryImport(CoreFoundation)]
    private static partial void CFRelease(nint thing);
}
