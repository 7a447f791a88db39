using Fernhoof.Scenes;

namespace Fernhoof.Client;

/// <summary>A short notice on the present screen.</summary>
public class ToastMsg(string message, bool isPositive) : Msg
{
    public string m_msg = message;
    public bool m_isPositive = isPositive;

    public override void action() => UIScene.instance<IToastScreen>()?.showToastMsg(m_msg, m_isPositive);
}
