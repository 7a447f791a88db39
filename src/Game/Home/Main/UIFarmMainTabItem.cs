using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>A tab of the lower bar: wide with its name when it is chosen, else only an icon.</summary>
public class UIFarmMainTabItem : UITabItem
{
    public RectTransform? m_btnSize;
    public Image? m_imgIcon;
    public Label? m_textTitle;
    public float m_widthMax = 200f;
    public float m_widthMin = 116f;

    public override void setInfo(UITab.ItemInfo info, bool toggle)
    {
        base.setInfo(info, toggle);
        m_textTitle?.Owner.SetActive(toggle);
        if (m_btnSize is not null)
            m_btnSize.Width = toggle ? Math.Max(m_widthMax, widthForTitle()) : m_widthMin;
    }

    /// <summary>Some languages have long names for a place.</summary>
    private float widthForTitle() => m_textTitle is { } title ? MathF.Ceiling(title.PreferredSize.X - title.Rect().SizeDelta.X) : 0f;
}
