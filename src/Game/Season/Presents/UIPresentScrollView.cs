/*
 * Holds the waiting presents in m_datas and shows one cell for each. UpdateData and DeleteItemDate
 * change that list, forget the selection and rebuild the cells, so a cell's index is its place in
 * m_datas. click hands such an index to the callback from OnCellClicked, if one was set.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The presents that wait, one below the other.</summary>
public class UIPresentScrollView : UIScrollView
{
    private List<CustomItemData> m_datas = [];
    private Action<int>? m_cellClicked;

    public int DataCount => m_datas.Count;

    /// <summary>-1 before one was chosen.</summary>
    public int selectedIndex { get; private set; } = -1;

    public CustomItemData GetItemData(int index) => m_datas[index];

    public void UpdateData(IEnumerable<CustomItemData> items)
    {
        m_datas = [.. items];
        selectedIndex = -1;
        rebuild();
    }

    public void DeleteItemDate(CustomItemData data)
    {
        if (!m_datas.Remove(data))
            return;

        // The presents behind the removed one move up by one place, so an old index could now mean
        // its neighbour.
        selectedIndex = -1;
        rebuild();
    }

    public void OnCellClicked(Action<int> callback) => m_cellClicked = callback;

    public void UpdateSelection(int index)
    {
        if (selectedIndex == index)
            return;

        selectedIndex = index;
        refresh();
    }

    /// <summary>Chooses a present and brings it into view.</summary>
    public void ScrollTo(int index, float duration)
    {
        UpdateSelection(index);
        snapToVerticalSmooth(index, duration);
    }

    public void JumpTo(int index)
    {
        UpdateSelection(index);
        snapToVertical(index, isImmediately: true);
    }

    internal void click(int index) => m_cellClicked?.Invoke(index);

    private void rebuild()
    {
        setCapacity<UIPresentItem>(m_datas.Count, itemPrefabIndex: 0);
        // A cell gets null for its data and only its index, which GetItemData resolves.
        for (int i = 0; i < itemCount; i++)
            getItem(i)!.initialize(this, null, i);
    }
}
