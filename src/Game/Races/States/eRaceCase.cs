namespace Fernhoof.Races;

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
