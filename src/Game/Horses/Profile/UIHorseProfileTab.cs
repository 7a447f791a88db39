/*
 * Passes a chosen tab on to cbReturnTab as an eHorseProfileTab, after the base class has handled
 * it.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The tabs of a horse's profile.</summary>
public class UIHorseProfileTab : UITab
{
    public Action<eHorseProfileTab>? cbReturnTab { get; set; }

    public override void setTab(int tabItemId)
    {
        base.setTab(tabItemId);
        cbReturnTab?.Invoke((eHorseProfileTab)tabItemId);
    }
}
