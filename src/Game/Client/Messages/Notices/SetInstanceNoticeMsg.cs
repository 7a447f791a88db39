namespace Fernhoof.Client;

/// <summary>A passing remark about the horse.</summary>
public class SetInstanceNoticeMsg(string message) : Msg
{
    public string m_msg = message;

    public override void action() => UIScene.instance<IFarmScreen>()?.setInstanceNotice(m_msg);
}
