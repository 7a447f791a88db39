/*
 * Shows one row of the item table as a staff card, with level and count if the player owns it and
 * a lock if not. The list calls initialize, which passes the row id to setData; that looks up the
 * table row and the owned item and lets setObject choose between the two groups that build has
 * made.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Somebody of the staff with level and number in words, or a lock.</summary>
public class UICollectionNpcItem : UIScrollItem
{
    private Label m_count = null!;
    private Label m_level = null!;
    private Image m_icon = null!;
    private Box m_cardIcon = null!;

    /// <summary>By <see cref="eState"/>.</summary>
    private SceneObject[] stateObjs = [];

    /// <summary>
    /// The values are indexes into stateObjs, so their order must match the order in which build
    /// fills it: 0 is the group with level and count, 1 the lock.
    /// </summary>
    private enum eState
    {
        Normal,
        Lock,
    }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is Data data)
            setData(data.rowId);
    }

    public void setData(int row)
    {
        // An unknown row leaves the card as it was.
        if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row) is not { } item)
            return;

        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(item.iconSpriteId);
        // Icon and grade come from the table, so they are shown for a locked card too.
        m_cardIcon.Style = Theme.slot(Theme.grade((eItemGrade)item.grade));
        LocalBaseItem? owned = ItemHelper.instance.getItem(row);
        m_level.Text = owned is null ? "" : StringHelper.levelToStr(owned.level);
        m_count.Text = owned is null ? "" : StringHelper.toCount((int)owned.count, isDigit: true);
        setObject(owned is null ? eState.Lock : eState.Normal);
    }

    internal static SceneObject build()
    {
        var item = new UICollectionNpcItem();
        item.stateObjs =
        [
            Ui.group("Known", RectTransform.Fill(),
                item.m_level = Ui.bold("Level", RectTransform.TopBar(28f, 8f, 8f, 4f), "", 18f, align: Anchor.Left),
                item.m_count = Ui.bold("Count", RectTransform.BottomBar(28f, 8f, 8f, 6f), "", 19f)),
            Ui.icon("Lock", RectTransform.At(Anchor.Center, 0f, 0f, 48f, 48f), "icon_lock").Owner,
        ];
        // stateObjs has to be filled before this, since its objects are spread into the children
        // of the card, after the icon.
        item.m_cardIcon = Ui.box("Person", new RectTransform { SizeDelta = new(UICollectionNpcScrollItem.Wide, UICollectionNpcScrollItem.High) }, Theme.slot(Theme.Off),
            [item.m_icon = Ui.icon("Icon", RectTransform.Fill(16f, 20f, 16f, 34f), null), .. item.stateObjs]);
        return item.m_cardIcon.Owner.Add(item).Owner;
    }

    private void setObject(eState state)
    {
        for (int i = 0; i < stateObjs.Length; i++)
            stateObjs[i].SetActive(i == (int)state);
    }

    public sealed class Data : BaseData
    {
        public int rowId;
    }
}
