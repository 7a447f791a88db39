/*
 * Builds one cell of the gear list and wires its parts to two components: UIEquipItemScrollItem on
 * the outer object, for selection and clicks, and UIItemProfile on the card face, for what the
 * card shows. Nearly all parts are assigned to their fields while the tree is being put together,
 * so a part that is moved or removed must keep its field in step. The gauge for copies is made in
 * build and completed by countBar.
 */
namespace Fernhoof;

public partial class UIEquipItemScrollItem
{
    internal const float Wide = 104f;
    internal const float High = 118f;

    internal static SceneObject build()
    {
        var item = new UIEquipItemScrollItem { m_proFile = new UIItemProfile() };
        UIItemProfile card = item.m_proFile;
        // Reaches 5 beyond the cell on each side while the face is set in by 3, so a rim of 8
        // shows around the card.
        item.m_select = Ui.box("Select", RectTransform.Fill(-5f, -5f, -5f, -5f), new BoxStyle { Radius = 23f, Top = Theme.Star }).Owner;
        var count = new UIGaugeAdd { m_valueDisplay = UIGaugeAdd.eValueDisplay.CurrentMaxNormal };
        // The copies bar and the shoe count take the same strip at the bottom, so they cover each
        // other if both are active.
        SceneObject face = Ui.group("Card", RectTransform.Fill(3f, 3f, 3f, 3f),
            card.m_imgCard = Ui.box("Ground", RectTransform.Fill(), Theme.slot(Theme.Off)),
            card.m_imgIcon = Ui.icon("Icon", RectTransform.Fill(16f, 10f, 16f, 30f), null),
            Ui.box("LevelGround", RectTransform.At(Anchor.TopLeft, 4f, -4f, 28f, 28f), Theme.Pill,
                card.m_txtGrade = Ui.label("Level", RectTransform.Fill(2f, 0f, 2f, 1f), "", 17f, Color.White)),
            card.m_countBar = countBar(count),
            card.m_objShoeCount = Ui.box("ShoeCount", RectTransform.BottomBar(26f, 6f, 6f, 6f), Theme.Pill,
                card.m_txtShoeCount = Ui.label("Text", RectTransform.Fill(4f, 0f, 4f, 1f), "", 17f, Color.White)).Owner,
            card.m_Lock = Ui.icon("Lock", RectTransform.At(Anchor.Center, 0f, 8f, 48f, 48f), "icon_lock").Owner,
            card.m_upgradeEffect = Ui.icon("Upgrade", RectTransform.At(Anchor.BottomRight, 6f, -4f, 34f, 34f), "icon_race_good").Owner,
            item.m_curItemEffect = Ui.icon("Worn", RectTransform.At(Anchor.TopRight, 5f, 5f, 36f, 36f), "mark_done").Owner);
        face.Add(card);
        // Clicks on the card's ground go to the item, so m_imgCard must have been assigned above.
        Ui.pressable(card.m_imgCard, item.onClick);
        return new("Item", new RectTransform { SizeDelta = new(Wide, High) }) { Components = [item], Children = [item.m_select, face] };
    }

    private static UICommonExp countBar(UIGaugeAdd gauge)
    {
        // The gauge starts empty; the out parameter gives the box that grows, while the returned
        // box is the track around it.
        Box track = Ui.gauge("Copies", RectTransform.BottomBar(24f, 6f, 6f, 6f), Theme.Go, 0f, out Box fill);
        gauge.m_gauge = fill.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount });
        gauge.m_value = Ui.bold("Value", RectTransform.Fill(2f, 0f, 2f, 1f), "", 15f);
        // The label is made without a parent; keepWorld is off so that its margins count from the
        // track.
        gauge.m_value.Owner.SetParent(track.Owner, keepWorld: false);
        track.Owner.Add(gauge);
        return track.Owner.Add(new UICommonExp { m_exp = [gauge] });
    }
}
