/*
 * Passes an icon or a text to whichever graphic its template has, and ignores the other.
 */
namespace Fernhoof.Widgets;

/// <summary>One of the things that fly to a counter.</summary>
public partial class UIGetThrowItemEventObject : PoolObject
{
    private Image? m_icon;
    private Label? m_text;

    public void setIcon(int iconId)
    {
        // Zero, which the broadcaster passes when the item has no row, leaves the sprite alone.
        if (iconId != 0 && m_icon is not null)
            m_icon.Sprite = GameResourceHelper.getInstance().getSprite(iconId);
    }

    public void setText(string text)
    {
        if (m_text is not null)
            m_text.Text = text;
    }
}
