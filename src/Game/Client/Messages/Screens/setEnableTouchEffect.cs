/*
 * Passes the switch to the farm screen when it runs; without one nothing happens.
 */
namespace Fernhoof.Client;

/// <summary>Touches leave sparks, or not.</summary>
public class setEnableTouchEffect(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IFarmScreen>()?.setEnableTouchEffect(m_enable);
}
