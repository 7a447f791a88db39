namespace Fernhoof.Races;

/// <summary>The race is decided; the others still come in.</summary>
public class RaceFinishCase : RaceCase
{
    private bool m_isKept;

    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.isRun = true;
    }

    public override void fixed_update()
    {
        base.fixed_update();
        run();
        // Saved when the game is closed; to save it now would make the runners stutter.
        m_isKept = m_isKept || DecidedRace.keep();
        ui?.setSpeedText();
    }

    public override void end()
    {
        base.end();
        scene.isRun = false;
    }
}
