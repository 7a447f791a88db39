/*
 * Gives each tutorial step its own bit, so that one value can hold several; Complete is all seven
 * bits together.
 */
namespace Fernhoof.Missions;

/// <summary>Tutorials already played.</summary>
[Flags]
public enum eTutorialType
{
    None = 0,
    Farm = 1,
    HorseHouse = 2,
    Training = 4,
    TrainingEnd = 8,
    Mating = 16,
    BornFoal = 32,
    Potential = 64,
    Complete = 127,
}
