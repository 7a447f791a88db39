namespace Fernhoof.Client;

/// <summary>The camera goes into a room, or leaves it.</summary>
public class setSubCameraEnable(VolumePosition position, bool isEnabled) : Msg
{
    public VolumePosition eTabMenu = position;
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IFarmScreen>()?.setSubCameraEnable(eTabMenu, m_enable);
}
