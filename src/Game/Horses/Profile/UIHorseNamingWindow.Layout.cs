/*
 * Builds the naming window from a question, an input field and an Ok button. The field is limited
 * to LongestName and hands its text to showValid, which enables or disables the button. The window
 * also gets onClose, so it can be left without a name.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIHorseNamingWindow
{
    [Template("UI/Prefab/UIHorseNamingWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIHorseNamingWindow();
        return Ui.asWindow(window, Ui.window("UIHorseNamingWindow", 620f, 340f, StringHelper.get("label_name"), window.onClose,
            window.m_question = Ui.label("Question", RectTransform.TopBar(40f, 40f, 40f, 62f), StringHelper.get("label_type_name"), 24f),
            window.m_inputField = Ui.input("Name", RectTransform.At(Anchor.Top, 0f, -116f, 480f, 72f), StringHelper.get("label_name"), LongestName, window.showValid),
            window.m_okButton = Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 32f, 260f, 72f), StringHelper.get("common_ok"), window.onOk))));
    }
}
