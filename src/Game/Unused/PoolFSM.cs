namespace Fernhoof;

/// <summary>Answers for single resources.</summary>
public class PoolFSM : MyFiniteStateMachine<eResource>;
