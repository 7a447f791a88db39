namespace Fernhoof.Client;

/// <summary>A message for the lower bar of the farm.</summary>
public class sendMsgToBottom(object message, object? data) : Msg
{
    public object m_message = message;
    public object? m_data = data;

    public override void action() => UIScene.instance<IFarmScreen>()?.recvMessage(m_message, m_data);
}
