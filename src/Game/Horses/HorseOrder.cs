namespace Fernhoof.Horses;

/// <summary>How the player last sorted the horses.</summary>
public class HorseOrder : Component
{
    public LocalMyHorses.eSorting sortingType { get; set; } = LocalMyHorses.eSorting.Grade;
}
