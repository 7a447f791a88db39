namespace Fernhoof.Races;

/// <summary>The parts of the oval, in the order in which they are run.</summary>
public enum eTrackSection
{
    None,

    /// <summary>The right turn of the oval, seen from above.</summary>
    C1,

    /// <summary>The back straight, on the side of positive z, run towards negative x.</summary>
    C2,

    /// <summary>The left turn.</summary>
    C3,

    /// <summary>The home straight, run towards positive x.</summary>
    C4,

    /// <summary>The last 200 metres.</summary>
    G1,
}

/// <summary>The side of the running surface by which turns are measured.</summary>
public enum eTrackInOut
{
    None,
    Inner,
    Outer,
}
