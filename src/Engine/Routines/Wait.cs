using Engine.Objects;

namespace Engine.Routines;

/// <summary>Something that a routine can yield and that ends by itself.</summary>
public interface IWaitable
{
    bool IsDone { get; }
}

internal enum RoutinePhase
{
    Frame,
    FixedStep,
    EndOfFrame,
}

internal sealed record PhaseWait(RoutinePhase Phase);

/// <summary>
/// What a routine can yield. <c>null</c> waits for the next round of routines. That comes once a frame, after all updates:
/// what an update or a click starts goes on in the same frame. A routine or an iterator waits for its end.
/// </summary>
public static class Wait
{
    /// <summary>After layout, before the frame is drawn; sizes and positions of the interface are final.</summary>
    public static readonly object EndOfFrame = new PhaseWait(RoutinePhase.EndOfFrame);

    public static readonly object FixedStep = new PhaseWait(RoutinePhase.FixedStep);

    /// <summary>Game time: stands still while the time scale is 0.</summary>
    public static IWaitable Seconds(float seconds)
    {
        var time = World.Current.Time;
        double end = time.Elapsed + seconds;
        return new ConditionWait(() => time.Elapsed >= end - 1e-6);
    }

    /// <summary>Time of the interface: goes on while the game is paused.</summary>
    public static IWaitable RealSeconds(float seconds)
    {
        var time = World.Current.Time;
        double end = time.UnscaledElapsed + seconds;
        return new ConditionWait(() => time.UnscaledElapsed >= end - 1e-6);
    }

    public static IWaitable Until(Func<bool> condition) => new ConditionWait(condition);

    public static IWaitable While(Func<bool> condition) => new ConditionWait(() => !condition());

    private sealed class ConditionWait(Func<bool> condition) : IWaitable
    {
        public bool IsDone => condition();
    }
}
