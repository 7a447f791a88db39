namespace Fernhoof.Horses;

/// <summary>How many potential slots of a horse are open.</summary>
public enum ePotential
{
    None = 0,
    First = 1,
    Second = 2,
    Third = 3,
    Fourth = 4,
}
