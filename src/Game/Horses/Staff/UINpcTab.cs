using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Kinds of staff.</summary>
public class UINpcTab : UITab
{
    /// <summary>Whoever shows the tabs chooses the first of that kind.</summary>
    public override void setTab(int tabItemId)
    {
        base.setTab(tabItemId);
        GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.SelectItem, 0);
    }
}
