namespace Fernhoof.Client;

/// <summary>Shows or hides the bar at the bottom.</summary>
public class setEnableBottomUI(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IFarmScreen>()?.setEnableBottomUI(m_enable);
}
