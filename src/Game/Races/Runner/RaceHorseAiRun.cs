namespace Fernhoof.Races;

/// <summary>The run of everybody else: taps at each mark as well as its weights let it.</summary>
public class RaceHorseAiRun(RaceSceneData.HorseData horseData, eTrackLength trackLength) : RaceHorseRun(horseData, trackLength)
{
    protected override void startDecision(RaceHorse runner) => setDecision(runner);
}
