using Fernhoof.Client;

namespace Fernhoof.Unused;

/// <summary>Another tab of the lower bar is chosen.</summary>
public class FarmMenuBottomTabChange(eMainMenu menu) : Msg
{
    public eMainMenu m_FarmMainStatus = menu;

    public override void action() => UIScene.instance<IFarmScreen>()?.setBottomTab(m_FarmMainStatus);
}
