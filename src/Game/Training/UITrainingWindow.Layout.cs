/*
 * Builds the training rings window from a shelf of rings along the bottom, the house card and a
 * toast label for the house's effect. List, card and label are stored in the window's private
 * fields, which the logic half uses unchecked.
 */
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public partial class UITrainingWindow
{
    [Template("UI/Prefab/UITrainingWindow")]
    private static SceneObject build()
    {
        // Items are made by a factory and report back through start and choose. Both are static
        // and receive the slot uuid, so the factory captures no window.
        var window = new UITrainingWindow { m_scrollView = new UIHorseRoomScrollView { m_itemPrefabs = [static () => UIHorseRoomScrollItem.buildTrainingRoom(start, choose)] } };
        // Rings that have no room leave at the edge of the screen.
        ScrollRect shelf = Ui.shelf("Rings", RectTransform.BottomBar(306f, 0f, 0f, 112f), 8f);
        shelf.Content!.Owner.GetComponent<HorizontalLayout>()!.Padding = new(24f, 0f);
        shelf.Owner.Add(window.m_scrollView);
        return Ui.asWindow(window, Ui.group("UITrainingWindow", RectTransform.Fill(),
            shelf,
            window.m_house = HouseCard.create(window.onHorseUpgrade, window.onHorseExpansion, "training_build"),
            Ui.toast("Effect", RectTransform.At(Anchor.TopLeft, 36f + HouseCard.Wide, -36f, 290f, 42f), "", out window.m_txtReduce)));
    }
}
