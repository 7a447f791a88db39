using System.Globalization;
using Engine.Storage;

namespace Engine.Timing;

/// <summary>
/// The computer's local time when the process started, plus the time that has run since. Setting the computer's
/// clock during play changes nothing. With a store, a clock that was set back a little between two runs stands still until
/// it has caught up; one that is behind by more than <see cref="Clock.LongestDoubt"/> is believed, and whoever keeps timers
/// moves them by the difference. A clock set <em>forward</em> before a start cannot be told from time that has passed.
/// </summary>
public sealed class SystemClock : Clock
{
    private const string LatestKey = "ClockLatestMoment";

    /// <summary>Local ticks without their place; earlier versions wrote them.</summary>
    private const string OldLatestKey = "ClockLatest";

    private readonly TimeSpan _startUptime = Uptime.Now;
    private readonly DateTimeOffset _start;

    public SystemClock()
    {
        _start = ReadComputerTime();
    }

    /// <summary>Continues from the last time kept in the store, and keeps the time there at each flush.</summary>
    public SystemClock(PreferenceStore store) : this(store, ReadComputerTime())
    {
    }

    /// <summary>The same with the computer's time given.</summary>
    public SystemClock(PreferenceStore store, DateTimeOffset computerTime)
    {
        LastRun = ReadLatest(store, computerTime.Offset);
        bool isDoubtful = LastRun > computerTime && LastRun - computerTime <= LongestDoubt;
        _start = isDoubtful ? LastRun!.Value.ToOffset(computerTime.Offset) : computerTime;

        store.Flushing += () =>
        {
            store.SetString(LatestKey, Moment.ToString("O", CultureInfo.InvariantCulture));
            store.DeleteKey(OldLatestKey);
        };
    }

    public override DateTime Now
    {
        get
        {
            TimeSpan passed = Uptime.Now - _startUptime;
            return _start.DateTime < End - passed ? DateTime.SpecifyKind(_start.DateTime + passed, DateTimeKind.Local) : End;
        }
    }

    public override TimeSpan Offset => _start.Offset;

    public override DateTimeOffset? LastRun { get; }

    private static DateTimeOffset? ReadLatest(PreferenceStore store, TimeSpan offset)
    {
        if (DateTimeOffset.TryParse(store.GetString(LatestKey, ""), CultureInfo.InvariantCulture, DateTimeStyles.None, out var latest))
            return latest;

        // A day less at both ends, so that the offset can't lead beyond what a date can hold.
        return long.TryParse(store.GetString(OldLatestKey, ""), CultureInfo.InvariantCulture, out long ticks)
            && ticks > TimeSpan.TicksPerDay && ticks < DateTime.MaxValue.Ticks - TimeSpan.TicksPerDay
                ? new DateTimeOffset(ticks, offset)
                : null;
    }

#pragma warning disable RS0030 // the one place that reads the computer's clock
    private static DateTimeOffset ReadComputerTime() => DateTimeOffset.Now;
#pragma warning restore RS0030
}
