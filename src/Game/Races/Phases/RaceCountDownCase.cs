namespace Fernhoof.Races;

/// <summary>The interface counts down, or lets the player do so by taps, and then sends the race on.</summary>
public class RaceCountDownCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        RaceHorseHelper.instance.beginCountDownCase();
        ui?.beginCountDownCase(scene.raceId);
    }

    public override void end()
    {
        base.end();
        ui?.endCoundDownCase();
    }
}
