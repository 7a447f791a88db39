namespace Fernhoof.Races;

/// <summary>Whether the race runs slowly.</summary>
public enum eSlowMode
{
    Normal,
    Slow,
}
