namespace Fernhoof.Races;

/// <summary>What a race horse does at each pace.</summary>
public class HorseFSM : MyFiniteStateMachine<eHorseStatus>;
