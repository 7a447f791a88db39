namespace Fernhoof.Rewards;

/// <summary>What something adds to the chest.</summary>
public class UIQuestBoxExp : Component
{
    public SceneObject m_icon = null!;
    public Label m_value = null!;

    public int exp { set => m_value.Text = $"+{value}"; }

    public SceneObject icon => m_icon;
}
