/*
 * Builds the toast's tree and adds the component last, after its label and a canvas group that
 * lets the pointer through.
 */
namespace Fernhoof;

public partial class UIToastMsg
{
    [Template("UI/Prefab/UIToastMsg")]
    private static SceneObject build()
    {
        var toast = new UIToastMsg();
        var tree = Ui.toast("UIToastMsg", new RectTransform { SizeDelta = new(720f, 76f) }, "", out toast.m_msg);
        toast.m_canvasGroup = tree.Owner.Add(new CanvasGroup { StopsPointer = false });
        tree.Owner.Add(toast);
        return tree;
    }
}
