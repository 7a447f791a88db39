namespace Fernhoof.Unused;

/// <summary>Answers for single resources.</summary>
public class PoolFSM : MyFiniteStateMachine<eResource>;
