namespace Fernhoof.Races;

/// <summary>The player's horse reached the place of its next tap.</summary>
public class moveRaceTab : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.moveRaceTab();
}
