namespace Fernhoof.Races;

/// <summary>The race is decided; the others still come in.</summary>
public class RaceFinishCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.isRun = true;
    }

    public override void fixed_update()
    {
        base.fixed_update();
        run();
        ui?.setSpeedText();
    }

    public override void end()
    {
        base.end();
        scene.isRun = false;
    }
}
