using System.Runtime.InteropServices;
using Engine.Diagnostics;

namespace Engine.Hosting;

/// <summary>
/// The software renderer asks for the same large blocks of memory in every frame. Given back to the system each time, they
/// cost half of the frame.
/// </summary>
internal static partial class LargeBlocks
{
    private const int TrimThreshold = -1;
    private const int TopPad = -2;
    private const int MmapThreshold = -3;

    /// <summary>From now on the program keeps them. Only Linux needs to be told.</summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetMemoryOption(TrimThreshold, 1 << 30);
            _ = SetMemoryOption(MmapThreshold, 64 << 20);
            _ = SetMemoryOption(TopPad, 64 << 20);
        }
        catch (EntryPointNotFoundException)
        {
            Log.Trace("This C library has no memory options.");
        }
    }

    /// <summary>Gives back what nobody uses any more. It takes some milliseconds: for moments when the player waits anyway.</summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = TrimMemory(0);
        }
        catch (EntryPointNotFoundException)
        {
            // Such a C library keeps little to itself.
        }
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int TrimMemory(nuint kept);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetMemoryOption(int option, int value);
}
