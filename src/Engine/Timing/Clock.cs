namespace Engine.Timing;

/// <summary>
/// The time that timers, daily resets and dates ask. Tests and scripted runs put a <see cref="ManualClock"/> here.
/// </summary>
public abstract class Clock
{
    /// <summary>A clock that is behind the last known time by more than this has been corrected, and is right.</summary>
    public static readonly TimeSpan LongestDoubt = TimeSpan.FromDays(1);

    /// <summary>Where time stops for a computer that is set to the end of all dates: timers must still find room behind it.</summary>
    public static readonly DateTime End = new(9900, 1, 1, 0, 0, 0, DateTimeKind.Local);

    public static Clock Current { get; set; } = new SystemClock();

    /// <summary>Local wall time. Never earlier than an answer given before.</summary>
    public abstract DateTime Now { get; }

    /// <summary>How far local time is ahead of universal time.</summary>
    public virtual TimeSpan Offset => TimeSpan.Zero;

    /// <summary>The same moment all over the world: compare it with times noted in another place or before summer time.</summary>
    public DateTimeOffset Moment => new(DateTime.SpecifyKind(Now, DateTimeKind.Unspecified), Offset);

    /// <summary>The last moment noted by the run before this one; null when it noted none.</summary>
    public virtual DateTimeOffset? LastRun => null;
}
