namespace Fernhoof.Races;

/// <summary>How the race goes on, at full speed and slowly.</summary>
public class SlowModeFSM : MyFiniteStateMachine<eSlowMode>;
