namespace Fernhoof.Missions;

/// <summary>What an action did to the missions; higher is better news.</summary>
public enum eMissionEvent
{
    None = 0,
    New = 1,
    Prgoress = 2,
    PossibleComplete = 3,
}
