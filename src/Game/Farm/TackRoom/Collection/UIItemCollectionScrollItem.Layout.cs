/*
 * Builds one row of the set list and hands its parts to the item's fields, which setData later
 * fills. The texts and the category icon start empty.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIItemCollectionScrollItem
{
    private const int SlotCount = 3;

    internal static SceneObject build()
    {
        // Slots start at 16, 116 and 216 and are 92 wide, so the last ends at 308, short of the
        // category icon at 324.
        var item = new UIItemCollectionScrollItem { m_slots = [.. Enumerable.Range(0, SlotCount).Select(static i => UIItemCollectionScrollItemSlot.build(RectTransform.At(Anchor.Left, 16f + (i * 100f), 0f, 92f, 92f)))] };
        // The claim button and the completed mark share this place; setData shows one and hides
        // the other.
        RectTransform end() => RectTransform.At(Anchor.Right, -18f, 0f, 180f, 62f);
        item.m_receiveButton = Ui.interactable(Ui.button("Claim", end(), StringHelper.get("label_collect"), item.onReceive));
        item.m_allReceived = Ui.group("Complete", end(),
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 38f, 38f), "mark_done"),
            Ui.label("Text", RectTransform.Fill(54f), StringHelper.get("common_complete"), 22f, Theme.Ink, Anchor.Left));
        return Ui.box("Set", new RectTransform { SizeDelta = new(100f, 116f) }, Theme.Row, [.. item.m_slots.Select(static slot => slot.Owner),
            item.m_category = Ui.icon("Category", RectTransform.At(Anchor.Left, 324f, 0f, 54f, 54f), null),
            item.m_name = Ui.label("Name", RectTransform.TopBar(36f, 388f, 210f, 22f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            item.m_bonusStat = Ui.label("Bonus", RectTransform.TopBar(30f, 388f, 210f, 62f), "", 20f, Theme.Go, Anchor.Left),
            item.m_receiveButton, item.m_allReceived]).Owner.Add(item).Owner;
    }
}
