namespace Fernhoof.Races;

/// <summary>Which ring: the one of the count-down, or that of the run.</summary>
public enum eTabKind
{
    Start,
    Race,
}
