namespace Fernhoof;

/// <summary>The tabs of the horse selection.</summary>
public enum eHorseHouseTab
{
    None,
    HorseHouse,
    FoalHouse,
    Mate,
    Cure,
}

/// <summary>What the horse selection shows in each of its tabs.</summary>
public class HorseHouseTabFSM : MyFiniteStateMachine<eHorseHouseTab>;
