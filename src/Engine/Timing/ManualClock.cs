namespace Engine.Timing;

/// <summary>A clock that stands still until told otherwise.</summary>
public sealed class ManualClock(DateTime now) : Clock
{
    private DateTime _now = now;

    /// <summary>An ordinary Monday morning.</summary>
    public ManualClock() : this(new DateTime(2024, 5, 6, 9, 0, 0, DateTimeKind.Local))
    {
    }

    public override DateTime Now => _now;

    public override TimeSpan Offset => Place;

    /// <summary>Local time ahead of universal time, in whole minutes.</summary>
    public TimeSpan Place { get; set; }

    /// <summary>Sets any time, an earlier one too: a test may want to play the broken clock.</summary>
    public void Set(DateTime now) => _now = now;

    public void Advance(TimeSpan time) => _now += time;

    public void Advance(double seconds) => _now += TimeSpan.FromSeconds(seconds);
}
