using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Shows that a service is being asked, or hides it.</summary>
public class SetActiveSceneWaitMsg : Msg
{
    public bool m_isWait;
    public string m_message;

    private readonly Component? m_owner;

    private SetActiveSceneWaitMsg(Component? owner, string message) => (m_isWait, m_owner, m_message) = (owner is not null, owner, message);

    /// <summary>Shown until it is hidden, by whomever, or until the owner is gone.</summary>
    public static SetActiveSceneWaitMsg lay(Component owner, string message = "") => new(owner, message);

    public static SetActiveSceneWaitMsg lift() => new(null, "");

    public override void action()
    {
        UIScene.instance()?.coverWithWait(m_owner, m_message);
        if (m_message.Length > 0)
            UIScene.instance<IFarmScreen>()?.setWaitMsg(StringHelper.get("common_load_data"));
    }
}
