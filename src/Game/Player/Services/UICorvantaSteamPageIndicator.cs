namespace Fernhoof.Player;

/// <summary>A dot that stands for a page.</summary>
public class UICorvantaSteamPageIndicator : Component
{
    public Image m_image = null!;
    public Color m_onColor = new(1f, 0f, 0f, 1f);
    public Color m_offColor = new(1f, 1f, 1f, 1f);

    public void setOn(bool isOn) => m_image.Color = isOn ? m_onColor : m_offColor;
}
