namespace Fernhoof;

/// <summary>The phases of a race.</summary>
public enum eRaceCase
{
    CutScene,
    Ready,
    CountDown,
    Run,
    Finish,
    Replay,
    ScreenShot,
    Result,
}

/// <summary>What a race horse does in each phase of the race.</summary>
public class RaceFSM : MyFiniteStateMachine<eRaceCase>;
