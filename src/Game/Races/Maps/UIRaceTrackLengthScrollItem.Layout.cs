/*
 * Builds the widgets of one race row and ties them to the component that fills them. The component
 * is created first, so the labels and the lock can be stored in its fields while the tree is put
 * together. Their texts stay empty until initialize runs.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceTrackLengthScrollItem
{
    internal static SceneObject build()
    {
        var item = new UIRaceTrackLengthScrollItem();
        item.m_condition = Ui.label("Condition", RectTransform.Fill(64f, 2f, 16f, 3f), "", 19f, Color.White, Anchor.Left);
        // Starts 170 from the left, past the length label that spans 20 to 160, so a closed race
        // still shows its length while the lock takes the area of prize and fee.
        item.m_lock = Ui.box("Lock", RectTransform.Fill(170f, 10f, 12f, 10f), Theme.Pill with { Radius = 16f },
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 12f, 0f, 42f, 42f), "icon_lock"), item.m_condition).Owner;
        Box row = Ui.box("Race", new RectTransform { SizeDelta = new(0f, 82f) }, Theme.Row,
            item.m_length = Ui.label("Length", RectTransform.LeftBar(140f, left: 20f), "", 28f, Theme.Ink, Anchor.Left, FontWeight.Black),
            money("Prize", 176f, "label_prizes", "cup", out item.m_rewardGold),
            money("Fee", 380f, "label_entry_fee", "Gold", out item.m_needGold),
            Ui.icon("Go", RectTransform.At(Anchor.Right, -20f, 0f, 40f, 40f), "icon_race_start"),
            item.m_lock);
        row.Owner.Add(item);
        // The whole row takes the press; onClick decides what it means.
        Ui.pressable(row, item.onClick);
        return row.Owner;
    }

    private static SceneObject money(string name, float left, string caption, string icon, out Label value) => Ui.group(name, RectTransform.LeftBar(190f, left: left),
        Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 46f, 46f), icon),
        Ui.label("Caption", RectTransform.TopBar(24f, 56f, 0f, 12f), StringHelper.get(caption), 17f, Theme.InkSoft, Anchor.Left),
        value = Ui.label("Value", RectTransform.BottomBar(34f, 56f, 0f, 12f), "", 25f, Theme.Ink, Anchor.Left, FontWeight.Black));
}
