/*
 * Builds the scene objects for two forms of the card and stores their parts in the card's fields,
 * which setCard and its helpers write to later. cell dresses a card that the caller brings, while
 * received makes its own. Both get their gauge of copies from countBar. Texts start empty and the
 * ground starts in the Off colour, so a card must be given an item before it tells anything.
 */
using System.Numerics;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIItemProfile
{
    /// <summary>A card for lists, with the copies on the way to the next level. The marks lie on top.</summary>
    internal static SceneObject cell(UIItemProfile card, Action clicked, params IEnumerable<SceneObject> marks)
    {
        // The assignments inside the list fill the card's fields while the tree is being built.
        // List order is also drawing order, so a part that must lie on top has to come later.
        SceneObject face = Ui.group("Card", RectTransform.Fill(3f, 3f, 3f, 3f), [
            card.m_imgCard = Ui.box("Ground", RectTransform.Fill(), Theme.slot(Theme.Off)),
            card.m_imgIcon = Ui.icon("Icon", RectTransform.Fill(16f, 10f, 16f, 30f), null),
            Ui.box("LevelGround", RectTransform.At(Anchor.TopLeft, 4f, -4f, 28f, 28f), Theme.Pill,
                card.m_txtGrade = Ui.label("Level", RectTransform.Fill(2f, 0f, 2f, 1f), "", 17f, Color.White)),
            card.m_countBar = countBar(24f, 15f),
            card.m_objShoeCount = Ui.box("ShoeCount", RectTransform.BottomBar(26f, 6f, 6f, 6f), Theme.Pill,
                card.m_txtShoeCount = Ui.label("Text", RectTransform.Fill(4f, 0f, 4f, 1f), "", 17f, Color.White)).Owner,
            card.m_Lock = Ui.icon("Lock", RectTransform.At(Anchor.Center, 0f, 8f, 48f, 48f), "icon_lock").Owner,
            card.m_upgradeEffect = UIMissionGoal.on(Ui.icon("Upgrade", RectTransform.At(Anchor.BottomRight, 6f, 24f, 34f, 34f), "icon_race_good"), 2, eMission.ItemUpgarde).Owner,
            .. marks]);
        face.Add(card);
        // The press goes to the ground, which fills the whole face; m_imgCard must therefore be
        // set by now.
        Ui.pressable(card.m_imgCard, clicked);
        return face;
    }

    /// <summary>What came out of a chest.</summary>
    public static SceneObject received(string name, float size)
    {
        // This form makes no level label, lock or shoe count. Those fields stay null, and the code
        // that fills the card skips them.
        var card = new UIItemProfile();
        // Nearly everything grows with size: 1 gives a card of 190 by 250, and 0.5 one of 95 by
        // 125. The side margins of 10 stay as they are.
        card.m_imgCard = Ui.box(name, new RectTransform { SizeDelta = new Vector2(190f, 250f) * size }, Theme.slot(Theme.Off),
            card.m_imgIcon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -22f * size, 124f * size, 124f * size), null),
            card.m_txtName = Ui.bold("Name", RectTransform.BottomBar(34f * size, 10f, 10f, 72f * size), "", 21f * size),
            card.m_textCount = Ui.bold("Count", RectTransform.BottomBar(40f * size, 10f, 10f, 38f * size), "", 32f * size),
            card.m_countBar = countBar(26f * size, 17f * size));
        return card.m_imgCard.Owner.Add(card).Owner;
    }

    private static UICommonExp countBar(float high, float letters)
    {
        var gauge = new UIGaugeAdd { m_valueDisplay = UIGaugeAdd.eValueDisplay.CurrentMaxNormal };
        Box track = Ui.gauge("Copies", RectTransform.BottomBar(high, 6f, 6f, 6f), Theme.Go, 0f, out Box fill);
        gauge.m_gauge = fill.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount });
        gauge.m_value = Ui.bold("Value", RectTransform.Fill(2f, 0f, 2f, 1f), "", letters);
        // The number belongs to the track and not to the fill, and takes its place from the
        // track's rectangle because its world position is not kept.
        gauge.m_value.Owner.SetParent(track.Owner, keepWorld: false);
        track.Owner.Add(gauge);
        return track.Owner.Add(new UICommonExp { m_exp = [gauge] });
    }
}
