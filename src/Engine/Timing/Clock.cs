namespace Engine.Timing;

/// <summary>
/// The time that timers, daily resets and dates ask. Tests and scripted runs put a <see cref="ManualClock"/> here.
/// </summary>
public abstract class Clock
{
    public static Clock Current { get; set; } = new SystemClock();

    /// <summary>Local wall time. Never earlier than an answer given before.</summary>
    public abstract DateTime Now { get; }
}
