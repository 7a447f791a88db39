namespace Fernhoof.Base;

/// <summary>Place in the field in which a horse likes to run.</summary>
public enum ePreferencePosition
{
    One = 1,
    Two = 2,
    Three = 3,
    Four = 4,
}
