namespace Fernhoof.Client;

/// <summary>Another text while a service is being asked.</summary>
public class setWaitMsg(string message) : Msg
{
    public string m_message = message;

    public override void action() => UIScene.instance<IFarmScreen>()?.setWaitMsg(m_message);
}
