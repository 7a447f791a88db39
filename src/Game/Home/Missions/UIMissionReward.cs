using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>An item that a mission pays.</summary>
public class UIMissionReward : Component
{
    public Image m_imgReward = null!;
    public Label m_textReward = null!;

    /// <summary>The reward comes out of here.</summary>
    public SceneObject icon => m_imgReward.Owner;

    public void setReward(int itemId, int count)
    {
        m_imgReward.Sprite = GameResourceHelper.getInstance().getItemSprite(itemId);
        m_textReward.Text = StringHelper.toCount(count, isDigit: true);
    }
}
