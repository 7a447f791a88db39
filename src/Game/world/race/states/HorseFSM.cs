namespace Fernhoof;

/// <summary>The pace of a race horse.</summary>
public enum eHorseStatus
{
    Normal,
    Accel,
    AccelDone,
    Break,
    BreakDone,
    Nothing,
    EndDeAccel,
    Down,
}

/// <summary>What a race horse does when its pace changes.</summary>
public class HorseFSM : MyFiniteStateMachine<eHorseStatus>;
