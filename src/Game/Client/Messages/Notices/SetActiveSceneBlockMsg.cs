namespace Fernhoof.Client;

/// <summary>Stops all input of the present screen, or frees it.</summary>
public class SetActiveSceneBlockMsg(bool isBlock) : Msg
{
    public bool m_isBlock = isBlock;

    public override void action() => UIScene.instance()?.setActiveBlock(m_isBlock);

    public override string toString() => $"{base.toString()} isBlock {m_isBlock}";
}
