using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using Engine.Diagnostics;

namespace Engine.Hosting;

/// <summary>
/// Who presses Shift five times, or holds the right one for eight seconds, is asked by Windows whether it shall help with the
/// keys. A game that is played with Shift takes these shortcuts away while it has the keyboard, but not from people who use
/// this help. Windows forgets the change when the player signs out, but not when the game ends: so a second process waits for
/// its end, however that comes, and gives back what is missing.
/// </summary>
public static class KeyAids
{
    private const string WaitsFor = "--give-keys-back-after";
    private const uint IsUsed = 0x1;

    // The shortcut itself, and the question that it asks.
    private const uint Shortcut = 0x4 | 0x8;

    // Tried only once: what forbids it now forbids it also when the player comes back to the game.
    private static readonly Lazy<bool> s_hasWatcher = new(Watch);

    /// <summary>For the first line of a program: true when it was only started to wait for the game, which has ended now.</summary>
    public static bool HaveWaited(string[] arguments)
    {
        if (arguments is not [WaitsFor, var game])
            return false;

        try
        {
            using var process = Process.GetProcessById(int.Parse(game, CultureInfo.InvariantCulture));
            process.WaitForExit();
        }
        catch (ArgumentException)
        {
            // It has ended already.
        }
        GiveBack();
        return true;
    }

    internal static void Take()
    {
        if (OperatingSystem.IsWindows())
            Take(new WindowsKeyAids(), static () => s_hasWatcher.Value);
    }

    internal static void GiveBack()
    {
        if (OperatingSystem.IsWindows())
            GiveBack(new WindowsKeyAids());
    }

    /// <param name="system">Its settings.</param>
    /// <param name="watch">Has somebody wait for the end of the game; false when nobody can, and then nothing is taken.</param>
    public static void Take(IKeyAids system, Func<bool> watch)
    {
        foreach (var aid in Enum.GetValues<KeyAid>())
        {
            uint now = system.Read(aid);
            if ((now & IsUsed) == 0 && (now & Shortcut) != 0 && watch())
                system.Write(aid, now & ~Shortcut);
        }
    }

    /// <summary>As the player has chosen, who may have changed his mind meanwhile.</summary>
    public static void GiveBack(IKeyAids system)
    {
        foreach (var aid in Enum.GetValues<KeyAid>())
        {
            uint now = system.Read(aid), all = now | (system.ReadChosen(aid) & Shortcut);
            if (all != now)
                system.Write(aid, all);
        }
    }

    private static bool Watch()
    {
        try
        {
            string program = $"{AppContext.BaseDirectory}{AppDomain.CurrentDomain.FriendlyName}.exe";
            using var watcher = Process.Start(new ProcessStartInfo(program, [WaitsFor, $"{Environment.ProcessId}"]));
            return watcher is not null;
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException)
        {
            Log.Warning($"Windows may ask about sticky keys: {error.Message}");
            return false;
        }
    }
}
