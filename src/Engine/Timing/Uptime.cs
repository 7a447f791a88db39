/*
 * Reads a running clock through clock_gettime on Linux and macOS, or through Stopwatch elsewhere
 * and when that call fails; the zero moment depends on the source, so SystemClock uses the
 * difference of two readings.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Timing;

/// <summary>Time since some fixed moment. It runs on while the computer sleeps, which Stopwatch does not on Unix.</summary>
internal static partial class Uptime
{
    private const int LinuxBootTime = 7;
    private const int MacMonotonic = 6;

    public static TimeSpan Now
    {
        get
        {
            if (OperatingSystem.IsLinux() && GetTime(LinuxBootTime, out TimeSpec time) == 0)
                return time.ToTimeSpan();
            if (OperatingSystem.IsMacOS() && GetTime(MacMonotonic, out time) == 0)
                return time.ToTimeSpan();

            return Stopwatch.GetElapsedTime(0);
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clockId, out TimeSpec time);

    /// <summary>
    /// The C library fills this, so the two fields must keep their order and native width.
    /// </summary>
    private readonly struct TimeSpec
    {
        private readonly nint _seconds;
        private readonly nint _nanoseconds;

        /// <summary>
        /// A tick is 100 nanoseconds: 2 s and 500 ns become 20,000,005 ticks.
        /// </summary>
        public TimeSpan ToTimeSpan() => new(_seconds * TimeSpan.TicksPerSecond + _nanoseconds / 100);
    }
}
