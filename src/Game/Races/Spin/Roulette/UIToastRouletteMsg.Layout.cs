/*
 * Builds the toast that shows the wheel's number: a cap and a large figure in a box, with the
 * component that fades them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIToastRouletteMsg
{
    [Template("UI/Prefab/UIToastRouletteMsg")]
    private static SceneObject build()
    {
        // At 4 fades a second, fading in or out takes a quarter of a second.
        var toast = new UIToastRouletteMsg { m_animationSpeed = 4f };
        Box shown = Ui.box("Toast", new RectTransform { SizeDelta = new(250f, 160f) }, Theme.Toast,
            toast.m_imgNumber = Ui.icon("Cap", RectTransform.At(Anchor.Left, 18f, 0f, 112f, 112f), null),
            toast.m_txtNumber = Ui.bold("Number", RectTransform.RightBar(104f, right: 14f), "", 92f, Color.Hex(0x9C4A10)));
        toast.m_txtNumber.BottomColor = Color.Hex(0xFFD24D);
        shown.IsTarget = false;
        return new("UIToastRouletteMsg", new RectTransform { SizeDelta = default })
        {
            // The toast looks up this CanvasGroup when it wakes and fades through it; pointers
            // pass through to what lies below.
            Components = [new CanvasGroup { StopsPointer = false }, toast],
            Children = [shown],
        };
    }
}
