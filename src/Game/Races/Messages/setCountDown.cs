namespace Fernhoof.Races;

/// <summary>The next ring of the start comes.</summary>
public class setCountDown : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.setCountDown();
}
