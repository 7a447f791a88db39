using Fernhoof.Client;

namespace Fernhoof.Unused;

/// <summary>What the horse selection shows in each of its tabs.</summary>
public class HorseHouseTabFSM : MyFiniteStateMachine<eHorseHouseTab>;
