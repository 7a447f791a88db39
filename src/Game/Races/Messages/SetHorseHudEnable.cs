namespace Fernhoof.Races;

/// <summary>Shows or hides the marker over the player's horse.</summary>
public class SetHorseHudEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IRaceHud>()?.setEnableHud(m_enable);
}
