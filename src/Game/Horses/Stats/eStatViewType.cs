namespace Fernhoof.Horses;

/// <summary>What a horse's stat bars tell.</summary>
public enum eStatViewType
{
    /// <summary>The horse as it is, and what training can still add.</summary>
    NoItem,

    /// <summary>With what it wears.</summary>
    CurItem,

    /// <summary>With what it wears and all that holds it back in a race.</summary>
    Separate,

    /// <summary>A rival.</summary>
    Ai,
}
