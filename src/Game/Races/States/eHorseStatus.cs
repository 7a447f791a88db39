namespace Fernhoof.Races;

/// <summary>What the speed of a race horse does.</summary>
public enum eHorseStatus
{
    Normal,

    /// <summary>Rises to the target of the section.</summary>
    Accel,
    AccelDone,

    /// <summary>Sinks to a lower target.</summary>
    Break,
    BreakDone,
    Nothing,

    /// <summary>Runs out behind the last mark.</summary>
    EndDeAccel,

    /// <summary>Fallen, until it has slid to a halt.</summary>
    Down,
}
