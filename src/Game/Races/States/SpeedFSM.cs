namespace Fernhoof.Races;

/// <summary>What time does to the speed of a race horse between two marks.</summary>
public class SpeedFSM : MyFiniteStateMachine<eSpeedTimeStatus>;
