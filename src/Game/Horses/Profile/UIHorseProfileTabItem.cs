/*
 * Switches one extra object on or off with the tab item, after the base class has been set.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIHorseProfileTabItem : UITabItem
{
    /// <summary>Shown while the tab is chosen.</summary>
    public SceneObject? m_objEnable;

    public override void setInfo(UITab.ItemInfo info, bool toggle)
    {
        base.setInfo(info, toggle);
        m_objEnable?.SetActive(toggle);
    }
}
