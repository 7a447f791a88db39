namespace Fernhoof.Client;

/// <summary>What each part of the farm screen does when another menu opens.</summary>
public class FarmMainFSM : MyFiniteStateMachine<eMainMenu>;
