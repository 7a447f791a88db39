/*
 * Shows one present as a row that can be pressed. The row keeps no present of its own: refresh
 * fetches it from the list by itemIndex, and a press hands that index to the list's click.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>A line of the list of presents.</summary>
public class UIPresentItem : UIScrollItem
{
    private Label message = null!;
    private Box m_back = null!;
    private Image m_icon = null!;

    /// <summary>
    /// Usable only once scrollView is set, and only inside a UIPresentScrollView: another list
    /// fails the cast.
    /// </summary>
    private UIPresentScrollView list => (UIPresentScrollView)scrollView!;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        refresh();
    }

    public override void onClick() => list.click(itemIndex);

    public override void refresh()
    {
        UpdateContent(list.GetItemData(itemIndex));
        // The list holds the choice, so a row changes its look only when it is refreshed.
        m_back.Style = list.selectedIndex == itemIndex ? Theme.RowChosen : Theme.Row;
    }

    public void UpdateContent(CustomItemData data)
    {
        message.Text = data.Message;
        // With an ItemId of 0, the default, the sprite stays as it is: "BoxExp" on a newly built
        // row.
        if (data.ItemId > 0)
            m_icon.Sprite = GameResourceHelper.getInstance().getItemSprite(data.ItemId);
    }

    [Template("UI/Prefab/UIPresentItem")]
    internal static SceneObject build()
    {
        var item = new UIPresentItem();
        item.m_back = Ui.box("UIPresentItem", new RectTransform { SizeDelta = new(0f, 84f) }, Theme.Row,
            item.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 0f, 58f, 58f), "BoxExp"),
            item.message = Ui.label("Message", RectTransform.Fill(88f, 4f, 20f, 4f), "", 23f, align: Anchor.Left));
        item.message.Wraps = true;
        Ui.pressable(item.m_back, item.onClick);
        return item.m_back.Owner.Add(item);
    }
}
