using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Shows that a service is being asked, or hides it.</summary>
public class SetActiveSceneWaitMsg(bool isWait, string message) : Msg
{
    public bool m_isWait = isWait;
    public string m_message = message;

    public override void action()
    {
        UIScene.instance()?.setActiveWait(m_isWait, m_message);
        if (m_message.Length > 0)
            UIScene.instance<IFarmScreen>()?.setWaitMsg(StringHelper.get("common_load_data"));
    }
}
