/*
 * Builds one cell of a gear list, with its selection frame and its worn mark. Both are stored as
 * objects, so that the cell can switch them on and off.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIEquipItemScrollItem
{
    internal const float Wide = 104f;
    internal const float High = 118f;

    internal static SceneObject build()
    {
        var item = new UIEquipItemScrollItem { m_proFile = new UIItemProfile() };
        item.m_select = Ui.box("Select", RectTransform.Fill(-5f, -5f, -5f, -5f), new BoxStyle { Radius = 23f, Top = Theme.Star }).Owner;
        item.m_curItemEffect = Ui.icon("Worn", RectTransform.At(Anchor.TopRight, 5f, 5f, 36f, 36f), "mark_done").Owner;
        SceneObject face = UIItemProfile.cell(item.m_proFile, item.onClick, item.m_curItemEffect);
        // The frame comes before the face and reaches 5 beyond the cell on each side, so it shows
        // as a rim around it.
        return new("Item", new RectTransform { SizeDelta = new(Wide, High) }) { Components = [item], Children = [item.m_select, face] };
    }
}
