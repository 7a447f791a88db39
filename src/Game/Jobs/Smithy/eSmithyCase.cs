namespace Fernhoof.Jobs;

/// <summary>The steps of shoeing a horse.</summary>
public enum eSmithyCase
{
    RemoveHorseShoe = 0,
    RemoveSoil = 1,
    Trim = 2,
    AddHorseShoe = 3,
    Hammering = 4,
    Success = 5,
    Reward = 6,
}
