using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The places that gear is for.</summary>
public class UIEquipTab : UITab
{
    public enum eTabId
    {
        None,
        Head,
        Saddle,
        Knee,
        Shoe,
        Rider,
    }

    /// <summary>Whoever shows the tabs chooses what is worn there.</summary>
    public override void setTab(int tabItemId)
    {
        base.setTab(tabItemId);
        GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.SelectItem, 0);
    }
}
