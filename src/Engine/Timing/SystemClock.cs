using Engine.Storage;

namespace Engine.Timing;

/// <summary>
/// The computer's local time when the process started, plus the time that has run since. Setting the computer's
/// clock during play changes nothing. With a store the clock also never starts earlier than the last time it
/// saved there, so setting the clock back between two runs gains nothing either. A clock set <em>forward</em>
/// before a start cannot be told from time that has passed.
/// </summary>
public sealed class SystemClock : Clock
{
    private const string LatestKey = "ClockLatest";

    private readonly TimeSpan _startUptime = Uptime.Now;
    private readonly DateTime _start;

    public SystemClock()
    {
        _start = ReadComputerTime();
    }

    /// <summary>Continues from the last time kept in the store, and keeps the time there at each flush.</summary>
    public SystemClock(PreferenceStore store) : this(store, ReadComputerTime())
    {
    }

    /// <summary>The same with the computer's time given.</summary>
    public SystemClock(PreferenceStore store, DateTime computerTime)
    {
        _start = computerTime;
        if (long.TryParse(store.GetString(LatestKey, ""), out long ticks)
            && ticks > computerTime.Ticks && ticks < DateTime.MaxValue.Ticks)
        {
            _start = new DateTime(ticks, DateTimeKind.Local);
        }

        store.Flushing += () => store.SetString(LatestKey, FormattableString.Invariant($"{Now.Ticks}"));
    }

    public override DateTime Now => _start + (Uptime.Now - _startUptime);

#pragma warning disable RS0030 // the one place that reads the computer's clock
    private static DateTime ReadComputerTime() => DateTime.Now;
#pragma warning restore RS0030
}
