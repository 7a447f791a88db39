namespace Fernhoof.Client;

/// <summary>Another menu of the farm is open.</summary>
public class FarmMenuStatusChangeMsg(eMainMenu menu) : Msg
{
    public eMainMenu m_FarmMainStatus = menu;

    public override void action() => UIScene.instance<IFarmScreen>()?.setFarmMenuStatusChange(m_FarmMainStatus);
}
