namespace Fernhoof.Races;

/// <summary>What an announcement is about.</summary>
public enum eAnnounceType
{
    None,
    Stadium,
    Start,
    Gate,

    /// <summary>Who runs where, over the first third.</summary>
    Random1_1_3,
    Pass_1_3,

    /// <summary>The same up to half way.</summary>
    Random1_1_2,
    Pass_1_2,
    Straight,
    LastConrer,

    /// <summary>The fight for the finish.</summary>
    RandomLast,
    EndLine,
    Result,

    /// <summary>How far it is yet, in the home straight.</summary>
    LastMetres,

    /// <summary>Who came in behind the winner.</summary>
    Places,
}
