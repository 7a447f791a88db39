namespace Fernhoof.Races;

/// <summary>What the farm knows of races.</summary>
public class RaceMemory : Component
{
    public LocalAiHorses? aiHorses { get; set; }

    public RaceRecord? raceRecord { get; set; }
}
