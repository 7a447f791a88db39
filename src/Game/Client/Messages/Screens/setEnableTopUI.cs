namespace Fernhoof.Client;

/// <summary>Shows or hides the bar at the top.</summary>
public class setEnableTopUI(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IFarmScreen>()?.setEnableTopUI(m_enable);
}
