/*
 * Builds one row of the horse list and hands its labels, icons and marks to the item. They stay
 * without content until initialize is given a horse.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UISelectHorseScrollItem
{
    internal static SceneObject build()
    {
        var item = new UISelectHorseScrollItem();
        // The select mark is the first child and fills the row, so that the portrait and the texts
        // come on top of it.
        Box row = Ui.box("Horse", new RectTransform { SizeDelta = new(0f, 88f) }, Theme.Row,
            item.m_select = Ui.box("Select", RectTransform.Fill(), Theme.RowChosen).Owner,
            Ui.slot("Portrait", RectTransform.At(Anchor.Left, 12f, 0f, 68f, 68f), null, Theme.Warm, out item.m_icon),
            item.m_name = Ui.label("Name", RectTransform.Fill(96f, 10f, 200f, 42f), "", 25f, Theme.Ink, Anchor.Left, FontWeight.Black),
            item.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.BottomLeft, 96f, 12f, 180f, 26f)),
            item.m_level = Ui.label("Level", RectTransform.At(Anchor.TopRight, -24f, -12f, 160f, 30f), "", 21f, Theme.Ink, Anchor.Right),
            item.m_grown = Ui.label("Grown", RectTransform.At(Anchor.BottomRight, -24f, 12f, 160f, 28f), "", 18f, Theme.InkSoft, Anchor.Right),
            item.m_grownUpComplete = Ui.flag("New", RectTransform.At(Anchor.TopLeft, 60f, 2f, 66f, 28f), StringHelper.get("label_new"), out _).Owner,
            item.m_matingComplete = Ui.icon("Mated", RectTransform.At(Anchor.BottomLeft, 56f, 6f, 32f, 32f), "icon_event_heart").Owner);
        // A horse's name is shown letter for letter, even if it has something in it that looks
        // like markup.
        item.m_name.HasMarkup = false;
        row.Owner.Add(item);
        // Kept as a field because initialize turns the button off for a horse that is not grown
        // up.
        item.m_choose = Ui.pressable(row, item.onClick);
        return row.Owner;
    }
}
