namespace Fernhoof.Races;

/// <summary>The finish once more, slowly.</summary>
public class RaceReplayCase : RaceCase
{
    private bool m_isKept;

    public override void begin(object?[]? args)
    {
        base.begin(args);
        RaceHorseHelper.instance.startSlowMotionRecoring();
        ui?.beginReplayCase();
    }

    public override void fixed_update()
    {
        base.fixed_update();
        keepPlace();
        RaceHorseHelper.instance.runSlow();
        RaceHorseHelper.instance.getCamera()?.fixedUpdateReplay();
        if (RaceHorseHelper.instance.raceMode == eRaceMode.League)
            ui?.SortHudChildrenZ();
    }

    /// <summary>In a watched race the player's horse may get its place only now.</summary>
    private void keepPlace()
    {
        if (m_isKept || !DecidedRace.keep())
            return;

        m_isKept = true;
        LocalServer.instance.saveUsedDBs();
    }
}
