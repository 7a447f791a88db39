using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A button that grows when it is chosen, and tells its name only then.</summary>
public class UIBoxTabItem : UITabItem
{
    public RectTransform? m_sizeRect;
    public Vector2 m_selectedSize = new(210f, 62f);
    public Vector2 m_unselectedSize = new(84f, 62f);

    /// <summary>Shown while it is chosen.</summary>
    public SceneObject? m_enable;

    public override void setInfo(UITab.ItemInfo info, bool toggle)
    {
        base.setInfo(info, toggle);
        m_enable?.SetActive(toggle);
        m_sizeRect?.SizeDelta = toggle ? m_selectedSize : m_unselectedSize;
    }
}
