namespace Fernhoof.Races;

/// <summary>The steps of entering a race.</summary>
public enum eRaceStartStatus
{
    None,
    SelectHorse,
    SelectJockey,
    SelectItem,
    ChangeHorse,
    Start,
}

/// <summary>What the race entry shows in each step.</summary>
public class RaceStartFSM : MyFiniteStateMachine<eRaceStartStatus>;
