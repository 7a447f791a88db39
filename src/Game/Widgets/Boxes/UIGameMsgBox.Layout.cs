/*
 * Builds the game's message box for two templates that differ only in the close button. The shared
 * layout makes the tree, then each button gets a note label, and captions and notes go into fields
 * for the setters.
 */
namespace Fernhoof.Widgets;

public partial class UIGameMsgBox
{
    [Template("UI/Prefab/UIMsgBoxCommon")]
    private static SceneObject build() => build(hasClose: false);

    [Template("UI/Prefab/UIMsgBoxCommonWithClose")]
    private static SceneObject buildWithClose() => build(hasClose: true);

    private static SceneObject build(bool hasClose)
    {
        var box = new UIGameMsgBox();
        // This has to come first: it fills m_ok, m_cancel and m_center, which the following lines
        // read unchecked.
        SceneObject tree = build(box, hasClose);
        box.m_btnOk = Ui.interactable(box.m_ok!.GetComponent<Button>()!);
        (box.m_txtLeftBtn, box.m_txtLeftBtnDown) = captions(box.m_cancel!);
        (box.m_txtCenterBtn, box.m_txtCenterBtnDown) = captions(box.m_center!);
        (box.m_txtRightBtn, box.m_txtRightBtnDown) = captions(box.m_ok);
        return tree;
    }

    /// <summary>A button's own caption, and the place for a note below the button.</summary>
    private static (Label caption, Label note) captions(SceneObject button)
    {
        Label note = Ui.label("Note", RectTransform.BottomBar(24f, bottom: -25f), "", 17f, Theme.InkSoft);
        note.Owner.SetParent(button, keepWorld: false);
        // The button now holds two labels, so the caption is found by its child name. A button
        // without a child named Text would throw here.
        return (button.Find("Text")!.GetComponent<Label>()!, note);
    }
}
