namespace Fernhoof;

/// <summary>The parts of a run.</summary>
public enum eSpeedTimeStatus
{
    Stop,
    Normal,
    Accel,
    Last,
}

/// <summary>How a race horse finds its speed in each part of the run.</summary>
public class SpeedFSM : MyFiniteStateMachine<eSpeedTimeStatus>;
