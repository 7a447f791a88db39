/*
 * Builds a race's marker: the ring of the selection, the face with its number and marks, and the
 * bubble of the gift. create only makes the objects and stores them in the item's fields; which of
 * them are shown, and with what text and picture, is decided by initRace. Face and gift are
 * pressed separately, the one leading to onClickRace and the other to onClickReward.
 */
using System.Numerics;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceCountryItem
{
    /// <summary>
    /// The looks of the face, of which setSelectEnable picks one. They share their shape and differ
    /// only in the three colours given to face.
    /// </summary>
    private static readonly BoxStyle s_open = face(0xFFC65C, 0xFF9A2E, 0xC8641A);
    private static readonly BoxStyle s_locked = face(0xC2CBE6, 0x96A2CB, 0x6B77A5);
    private static readonly BoxStyle s_chosen = face(0x86E35A, 0x3FB83A, 0x25842F);

    /// <summary>A marker at a share of the map, and its gift at a distance from it.</summary>
    internal static UIRaceCountryItem create(Vector2 place, Vector2 gift, UILineControl? fromLine)
    {
        // The line may be null, for a marker that no way leads to; initRace then has nothing to
        // colour.
        var item = new UIRaceCountryItem { m_fromLine = fromLine };
        Box go = Ui.flag("Mission", new RectTransform { SizeDelta = new(84f, 32f), AnchoredPosition = new(0f, 46f) }, StringHelper.get("label_go"), out _);
        // It stands above the marker, and a hand points at it.
        go.IsTarget = true;
        // Negative margins let the ring reach 10 beyond the marker on each side: 94 by 98 around a
        // group of 74 by 78. It is the group's first child, so the face lies over it.
        item.m_objSelect = Ui.box("Select", RectTransform.Fill(-10f, -10f, -10f, -10f), new BoxStyle { Radius = 100f, Top = Color.White.WithAlpha(0.55f) }).Owner;
        // Past, last and lock share the bottom right corner. They don't collide, because initRace
        // leaves just one of the states active.
        Box ground = Ui.box("Face", RectTransform.Fill(), s_open,
            item.m_name = Ui.bold("Number", RectTransform.Fill(0f, 0f, 0f, 6f), "", 34f, Color.Hex(0x7A3A0C)),
            item.m_mission = UIMissionGoal.on(go, -1, UIRaceCountryProfile.missions).Owner,
            item.m_past = Ui.icon("Past", RectTransform.At(Anchor.BottomRight, 10f, -4f, 32f, 32f), "mark_done").Owner,
            item.m_last = Ui.icon("Last", RectTransform.At(Anchor.BottomRight, 12f, -4f, 36f, 36f), "horseshoe").Owner,
            item.m_lock = Ui.icon("Lock", RectTransform.At(Anchor.BottomRight, 10f, -4f, 36f, 36f), "icon_lock").Owner);
        item.m_bg = ground;
        Button button = Ui.pressable(ground, item.onClickRace);

        // The order makes the layers: the glowing ground lies under the icon, the half-transparent
        // white of Off over icon, grade and count to pale them, and the check on top of that.
        item.m_objReward = Ui.box("Reward", new RectTransform { AnchoredPosition = gift, SizeDelta = new(74f, 66f) }, Theme.Bubble,
            item.m_objOn = Ui.box("On", RectTransform.Fill(3f, 3f, 3f, 3f), Theme.well(Theme.Star), Ui.glow("Glow", RectTransform.Fill(-9f, -9f, -9f, -9f))).Owner,
            item.m_imgIcon = Ui.icon("Icon", RectTransform.Fill(12f, 6f, 12f, 10f), null),
            item.m_grade = Ui.horseGrade("Grade", RectTransform.BottomBar(14f, 4f, 4f, 4f), Anchor.Center),
            item.m_imgQuality = Ui.icon("Quality", RectTransform.At(Anchor.TopLeft, -6f, 6f, 30f, 30f), "Icon_Quality_01"),
            item.m_txtCount = Ui.bold("Count", RectTransform.BottomBar(22f, 4f, 4f, 1f), "", 17f),
            item.m_objOff = Ui.box("Off", RectTransform.Fill(3f, 3f, 3f, 3f), new BoxStyle { Radius = 19f, Top = Color.White.WithAlpha(0.45f) }).Owner,
            item.m_objCheck = Ui.icon("Check", RectTransform.At(Anchor.TopRight, 10f, 8f, 34f, 34f), "mark_done").Owner).Owner;
        Ui.pressable(item.m_objReward.GetComponent<Box>()!, item.onClickReward);
        return Ui.group("Race", new RectTransform { Anchor = place, SizeDelta = new(74f, 78f) }, item.m_objSelect, button, item.m_objReward).Add(item);
    }

    private static BoxStyle face(int top, int bottom, int lip) => new()
    {
        Radius = 100f, Top = Color.Hex(top), Bottom = Color.Hex(bottom), Lip = Color.Hex(lip), LipHeight = 8f, Gloss = 0.26f,
        Border = Color.White, BorderWidth = 4f, Shadow = Color.Hex(0x1A2350, 0.35f), ShadowSize = 10f, ShadowDrop = 5f,
    };
}
