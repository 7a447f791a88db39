/*
 * Builds the widgets of the horse window, ties the buttons to its handlers and fills the fields
 * that the rest of the class writes to. Those fields start out as null, so this has to run before
 * initialize or refresh.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UISelectHorseWindow
{
    [Template("UI/Prefab/UISelectHorseWindow")]
    private static SceneObject build()
    {
        var window = new UISelectHorseWindow();
        ScrollRect rows = Ui.list("Horses", RectTransform.Fill(30f, 56f, 24f, 112f), 8f);
        window.m_scrollView = rows.Owner.Add(new UISelectHorseScrollView { m_itemPrefabs = [UISelectHorseScrollItem.build] });
        FaceButton sorting = Ui.button("Sort", RectTransform.At(Anchor.BottomLeft, 32f, 28f, 210f, 64f), "", window.onSorting, eButtonLook.Quiet, "mark_swap");
        // Only the text of the button is kept, because setNextSortingType changes nothing else on
        // it.
        window.m_sorting = sorting.text;
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UISelectHorseWindow", 680f, 560f, StringHelper.get("label_horses"), window.onClose,
            rows, sorting,
            window.m_title = Ui.label("Count", RectTransform.At(Anchor.Bottom, 4f, 28f, 170f, 64f), "", 21f),
            window.m_addSlotButton = Ui.button("AddSlot", RectTransform.At(Anchor.BottomRight, -32f, 28f, 226f, 64f), StringHelper.get("common_expansion"), window.onAddSlot, eButtonLook.Calm, "mark_plus"))));
    }
}
