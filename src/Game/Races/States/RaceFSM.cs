namespace Fernhoof.Races;

/// <summary>What a race horse does in each phase of the race.</summary>
public class RaceFSM : MyFiniteStateMachine<eRaceCase>;
