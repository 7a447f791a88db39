namespace Fernhoof.Client;

/// <summary>Covers the farm in black for a moment.</summary>
public class setIOSBlackEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IFarmScreen>()?.setIOSBlackEnable(m_enable);
}
