/*
 * Builds both looks of the box, with and without a close button, through one shared method.
 */
namespace Fernhoof;

public partial class UIGameMsgBox
{
    [Template("UI/Prefab/UIMsgBoxCommon")]
    private static SceneObject build() => build(hasClose: false);

    [Template("UI/Prefab/UIMsgBoxCommonWithClose")]
    private static SceneObject buildWithClose() => build(hasClose: true);

    private static SceneObject build(bool hasClose)
    {
        var box = new UIGameMsgBox();
        SceneObject tree = build(box, hasClose);
        // m_ok is read here, so the tree must be built first.
        box.m_btnOk = Ui.interactable(box.m_ok!.GetComponent<Button>()!);
        return tree;
    }
}
