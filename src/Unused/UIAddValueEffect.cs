using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A gain or loss beside its icon; its own animation hides it again.</summary>
public class UIAddValueEffect : Component
{
    public Label m_value = null!;
    public Image m_icon = null!;

    public void setValue(int value, eResource iconId)
    {
        m_value.Text = FormattableString.Invariant($"{(value > 0 ? "+" : "")}{value}");
        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(iconId);
        Owner.SetActive(true);
    }

    public void onAnimationEndEvent() => Owner.SetActive(false);
}
