using Fernhoof.Client;

namespace Fernhoof.Unused;

/// <summary>Switches a camera before the windows, where a screen has one.</summary>
public class setFrontCameraEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IFarmScreen>()?.setFrontCameraEnable(m_enable);
}
