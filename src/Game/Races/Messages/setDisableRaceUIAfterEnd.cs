namespace Fernhoof.Races;

/// <summary>The finish was seen.</summary>
public class setDisableRaceUIAfterEnd : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.setDisableRaceUIAfterEnd();
}
