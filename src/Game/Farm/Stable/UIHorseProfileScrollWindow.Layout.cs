/*
 * Builds the window in code under its template name: the scroll view sits on the list's own
 * object, makes its rows with UIHorseRoomScrollItem.buildRow, and must be set before the window is
 * initialized.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIHorseProfileScrollWindow
{
    [Template("UI/Prefab/UIHorseProfileScrollWindow")]
    private static SceneObject build()
    {
        var window = new UIHorseProfileScrollWindow { m_scrollView = new UIHorseRoomScrollView { m_itemPrefabs = [UIHorseRoomScrollItem.buildRow] } };
        ScrollRect list = Ui.list("Horses", RectTransform.Fill(24f, 52f, 20f, 22f), 10f);
        list.Owner.Add(window.m_scrollView);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIHorseProfileScrollWindow", 860f, 526f, StringHelper.get("label_horses"), window.onClose, list)));
    }
}
