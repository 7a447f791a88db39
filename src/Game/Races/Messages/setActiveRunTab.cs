namespace Fernhoof.Races;

/// <summary>The next ring of the run may be tapped.</summary>
public class setActiveRunTab : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.setActiveRunTab();
}
