namespace Fernhoof.Races;

/// <summary>How long ago a race horse passed its last mark.</summary>
public enum eSpeedTimeStatus
{
    /// <summary>It has not started.</summary>
    Stop,

    /// <summary>Long enough to save its breath when it is faster than it has to be.</summary>
    Normal,

    /// <summary>Just now.</summary>
    Accel,
    Last,
}
