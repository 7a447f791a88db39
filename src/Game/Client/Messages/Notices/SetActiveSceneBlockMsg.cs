namespace Fernhoof.Client;

/// <summary>Stops all input of the present screen, or frees it.</summary>
public class SetActiveSceneBlockMsg : Msg
{
    public bool m_isBlock;

    private readonly Component? m_owner;

    private SetActiveSceneBlockMsg(Component? owner) => (m_isBlock, m_owner) = (owner is not null, owner);

    /// <summary>Stops all input until it is freed, or until the owner is gone.</summary>
    public static SetActiveSceneBlockMsg lay(Component owner) => new(owner);

    public static SetActiveSceneBlockMsg lift() => new(null);

    public override void action() => UIScene.instance()?.coverWithBlock(m_owner);

    public override string toString() => $"{base.toString()} isBlock {m_isBlock}";
}
