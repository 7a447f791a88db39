using System.Globalization;
using System.Runtime.InteropServices;
using System.Runtime.Versioning;
using System.Security;
using Microsoft.Win32;

namespace Engine.Hosting;

[SupportedOSPlatform("windows")]
internal sealed unsafe partial class WindowsKeyAids : IKeyAids
{
    // As Windows has them when nobody has chosen anything.
    private const uint AllSwitches = 0x1E;

    public uint Read(KeyAid aid) => Ask(aid, out var settings) ? settings.Switches : 0;

    public uint ReadChosen(KeyAid aid)
    {
        string name = aid == KeyAid.StickyKeys ? "StickyKeys" : "Keyboard Response";
        try
        {
            object? chosen = Registry.GetValue($@"HKEY_CURRENT_USER\Control Panel\Accessibility\{name}", "Flags", null);
            return uint.TryParse(chosen as string, NumberStyles.None, CultureInfo.InvariantCulture, out uint switches) ? switches : AllSwitches;
        }
        catch (Exception error) when (error is IOException or SecurityException or UnauthorizedAccessException)
        {
            return AllSwitches;
        }
    }

    public void Write(KeyAid aid, uint switches)
    {
        // The other settings stay as they are. The last zero keeps the change out of the player's profile.
        if (!Ask(aid, out var settings))
            return;
        settings.Switches = switches;
        _ = SystemParametersInfo(Number(aid) + 1, settings.Size, ref settings, 0);
    }

    private static bool Ask(KeyAid aid, out Settings settings)
    {
        settings = new Settings { Size = aid == KeyAid.StickyKeys ? 2u * sizeof(uint) : (uint)sizeof(Settings) };
        return SystemParametersInfo(Number(aid), settings.Size, ref settings, 0) != 0;
    }

    /// <summary>Asks for the settings; the next number sets them.</summary>
    private static uint Number(KeyAid aid) => aid == KeyAid.StickyKeys ? 0x3Au : 0x32u;

    [LibraryImport("user32", EntryPoint = "SystemParametersInfoW")]
    private static partial int SystemParametersInfo(uint action, uint size, ref Settings settings, uint change);

    /// <summary>Those of filter keys. Sticky keys have only the first two.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Settings
    {
        public uint Size;
        public uint Switches;
        public uint Wait;
        public uint Delay;
        public uint Repeat;
        public uint Bounce;
    }
}
