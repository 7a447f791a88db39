namespace Fernhoof.Races;

/// <summary>The start was seen; the race can be played.</summary>
public class setEnableRaceUIAfterStart : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.setEnableRaceUIAfterStart();
}
