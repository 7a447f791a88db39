namespace Fernhoof.Services;

public enum eAdResult
{
    /// <summary>Nobody had anything to show.</summary>
    Exhausted = 0,
    InternetNotRechable = 1,

    /// <summary>It was shown and closed.</summary>
    Closed = 2,
    Fail = 3,

    /// <summary>The player broke it off. No network reports it so far.</summary>
    Stop = 4,
}
