/*
 * Lists the waiting presents and opens the one that is touched. A touch stores its index and
 * DeleteCell sends the request; the line is removed only in the callback. The "none" label follows
 * the number of lines, so it is set again after each change to the list.
 */
namespace Fernhoof;

/// <summary>Presents from the league's service. A touch opens one.</summary>
public class UIPresentWindow : UIGameWindow
{
    private const string StoreName = "Test";

    private UIPresentScrollView scrollView = null!;
    private SceneObject m_empty = null!;
    /// <summary>
    /// Index of the line touched last, read by DeleteCell.
    /// </summary>
    private int m_select;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        scrollView.OnCellClicked(index =>
        {
            m_select = index;
            DeleteCell();
        });
        UpdateData(PlayFabHelper.Instance.myPresent.Select(static present => new CustomItemData(present.DisplayName, present.ItemInstanceId)));
    }

    public void UpdateData(IEnumerable<CustomItemData> presents)
    {
        scrollView.UpdateData(presents);
        // Must come after the list has its data, since it reads the new count.
        m_empty.SetActive(scrollView.DataCount == 0);
    }

    /// <summary>Opens the chosen present. It leaves the list when the service has handed it out.</summary>
    private void DeleteCell()
    {
        // An index past the end is ignored, such as 2 when two lines are left.
        if (m_select >= scrollView.DataCount)
            return;

        // The callback holds the present itself, not its index, because the lines may have moved
        // by the time the answer comes.
        CustomItemData opened = scrollView.GetItemData(m_select);
        scrollView.ScrollTo(m_select, 0.1f);
        GameServer.getInstance().requestCallback<S2C_SetInventoryIndi>(
            new C2S_SetInventoryIndi { storeName = StoreName, ItemInstanceId = opened.ItemInstanceId },
            _ =>
            {
                // The window may have been closed while the request was under way.
                if (!this.IsAlive())
                    return;

                scrollView.DeleteItemDate(opened);
                m_empty.SetActive(scrollView.DataCount == 0);
            });
    }

    [Template("UI/Prefab/UIPresentWindow")]
    private static SceneObject build()
    {
        var window = new UIPresentWindow();
        ScrollRect list = Ui.list("Presents", RectTransform.Fill(34f, 62f, 30f, 34f), 10f);
        window.scrollView = list.Owner.Add(new UIPresentScrollView { m_itemPrefabs = [UIPresentItem.build] });
        window.m_empty = Ui.label("None", RectTransform.Fill(40f, 60f, 40f, 40f), StringHelper.get("present_none"), 24f, Theme.InkSoft);
        return Ui.asWindow(window, Ui.window("UIPresentWindow", 640f, 540f, StringHelper.get("present_title"), window.onClose, list, window.m_empty));
    }
}
