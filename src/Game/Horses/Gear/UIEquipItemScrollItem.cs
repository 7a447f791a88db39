/*
 * Shows one piece of gear or one jockey as a cell of a list, with marks for worn and selected. The
 * list hands over a row id in initialize, and refresh reads that same row again. A click does not
 * mark the cell itself: it sends SelectItem with the row id, and marking is left to the list
 * through setSelect.
 */
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>A piece of gear in a list.</summary>
public partial class UIEquipItemScrollItem : UIScrollItem
{
    private UIItemProfile m_proFile = null!;
    private SceneObject m_select = null!;
    private SceneObject m_curItemEffect = null!;
    private int m_rowId;

    public int rowId => m_rowId;

    /// <summary>It is worn now.</summary>
    public bool isCurItem => m_curItemEffect.ActiveSelf;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // The list may fill a cell again for another row, so an old mark has to go. The list marks
        // the chosen cell after it has filled them all.
        setSelect(false);
        if (baseData is Data data)
            setData(data.rowId);
    }

    public void setData(int row)
    {
        m_rowId = row;
        // What is worn is asked for each time a cell is filled, for the normal race mode. If the
        // request fails the mark keeps its last state, and isCurItem reports that.
        if (GameServer.getInstance().requestGetEquip(eRaceMode.Normal) is { isSuccess: true } worn)
            m_curItemEffect.SetActive(worn.itemList.Exists(item => item.id == row));
        m_proFile.setCard(row, UIItemProfile.eProfileType.Mini);
    }

    public override void refresh() => setData(m_rowId);

    public void setSelect(bool isSelected) => m_select.SetActive(isSelected);

    public override void onClick() => GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.SelectItem, m_rowId);

    public sealed class Data : BaseData
    {
        public int rowId;
    }
}
