/*
 * Binds the phases of a race to their numbers in eRaceCase. SetWorldSceneCaseMsg carries such a
 * number when a phase or RaceHorseHelper asks for the next one, so a phase must be registered here
 * under its own.
 */
namespace Fernhoof.Races;

/// <summary>The phases of a race.</summary>
public class RaceStateMachine : StateMachine
{
    public override void initialize()
    {
        base.initialize();
        addCase<RaceCutSceneCase>((int)eRaceCase.CutScene);
        addCase<RaceReadyCase>((int)eRaceCase.Ready);
        addCase<RaceCountDownCase>((int)eRaceCase.CountDown);
        addCase<RaceRunCase>((int)eRaceCase.Run);
        addCase<RaceFinishCase>((int)eRaceCase.Finish);
        addCase<RaceReplayCase>((int)eRaceCase.Replay);
        addCase<RaceScreenShotCase>((int)eRaceCase.ScreenShot);
        addCase<RaceResultCase>((int)eRaceCase.Result);
    }
}
