namespace Fernhoof.Races;

/// <summary>The finish once more, slowly.</summary>
public class RaceReplayCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        DecidedRace.keep();
        RaceHorseHelper.instance.startSlowMotionRecoring();
    }

    public override void fixed_update()
    {
        base.fixed_update();
        RaceHorseHelper.instance.runSlow();
        RaceHorseHelper.instance.getCamera()?.fixedUpdateReplay();
        if (RaceHorseHelper.instance.raceMode == eRaceMode.League)
            ui?.SortHudChildrenZ();
    }
}
