namespace Fernhoof.Widgets;

public partial class UIToastMsg
{
    [Template("UI/Prefab/UIToastMsg")]
    private static SceneObject build()
    {
        // It comes and goes quickly: half seen, nobody can read it.
        var toast = new UIToastMsg { m_animationSpeed = 6f, m_middleDelay = 1.8f };
        // Above the middle, where it hides less.
        var rect = new RectTransform { SizeDelta = new(Widest, Lowest), AnchoredPosition = new(0f, 190f) };
        toast.m_canvasGroup = new CanvasGroup { StopsPointer = false };
        Box shown = Ui.toast("Toast", rect, "", out toast.m_msg);
        toast.m_msg.Wraps = true;
        return new("UIToastMsg", new RectTransform { SizeDelta = default })
        {
            Components = [toast.m_canvasGroup, toast],
            Children = [shown],
        };
    }
}
