/*
 * Shows one staff member as a list cell: the portrait, a click handler and a frame that marks the
 * selection. The list fills it through initialize with a Data that carries the row id. A click
 * does not touch the frame; it only sends SelectItem with that id, and the frame changes when the
 * list calls setSelect.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Somebody of the staff.</summary>
public class UICollectionNpcScrollItem : UIScrollItem
{
    public const float Wide = 124f;
    public const float High = 140f;

    private readonly UIItemProfile m_proFile = new();
    private SceneObject m_select = null!;

    public int rowId { get; private set; }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is Data data)
            setData(data.rowId);
    }

    public void setData(int row)
    {
        rowId = row;
        m_proFile.setCard(row, UIItemProfile.eProfileType.Normal);
    }

    /// <summary>
    /// Hands the same row to the profile again, so the cell keeps its person.
    /// </summary>
    public override void refresh() => setData(rowId);

    public void setSelect(bool isSelected) => m_select.SetActive(isSelected);

    public override void onClick() => GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.SelectItem, rowId);

    internal static SceneObject build()
    {
        var item = new UICollectionNpcScrollItem { m_select = Ui.box("Select", RectTransform.Fill(-5f, -5f, -5f, -5f), new BoxStyle { Radius = 23f, Top = Theme.Star }) };
        // A new cell starts unmarked until setSelect turns the frame on.
        item.m_select.SetActive(false);
        return new("Person", new RectTransform { SizeDelta = new(Wide, High) }) { Components = [item], Children = [item.m_select, UIItemProfile.cell(item.m_proFile, item.onClick)] };
    }

    public sealed class Data : BaseData
    {
        public int rowId;
    }
}
