namespace Fernhoof.Widgets;

/// <summary>What happens at each event of an item or horse.</summary>
public class HorseEventFSM : MyFiniteStateMachine<eItemEvent>;
