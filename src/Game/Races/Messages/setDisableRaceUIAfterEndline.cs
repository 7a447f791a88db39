namespace Fernhoof.Races;

/// <summary>The deciding runner crossed the line.</summary>
public class setDisableRaceUIAfterEndline : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.setDisableRaceUIAfterEndline();
}
