namespace Fernhoof;

/// <summary>Whether the race runs slowly.</summary>
public enum eSlowMode
{
    Normal,
    Slow,
}

/// <summary>Slows the race down and lets it run again.</summary>
public class SlowModeFSM : MyFiniteStateMachine<eSlowMode>;
