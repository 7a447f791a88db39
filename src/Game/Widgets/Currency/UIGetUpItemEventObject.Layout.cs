/*
 * Builds the object that shows a gained item, with a clip that plays by default and ends by
 * disposing of it.
 */
namespace Fernhoof.Widgets;

public partial class UIGetUpItemEventObject
{
    [Template("UI/Prefab/UIGetUpItemEventObject")]
    private static SceneObject build()
    {
        var shown = new UIGetUpItemEventObject();
        var rising = Ui.group("Rising", new RectTransform { SizeDelta = new(160f, 150f) },
            shown.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, 0f, 104f, 104f), null),
            shown.m_count = Ui.bold("Count", RectTransform.BottomBar(44f), "", 34f));
        var fade = rising.Add(new CanvasGroup { StopsPointer = false });
        // Moves the inner group, so the position that create gives the root stays untouched. It
        // grows until 0.3, rises 130 over the whole 1.5, and fades during the last 0.4.
        var rise = new Clip(1.5f).Scale(rising, 0.4f, 1f, Ease.BackOut, end: 0.3f).Move(rising, new(0f, 0f), new(0f, 130f))
            .Fade(fade, 1f, 0f, start: 1.1f).AtEnd(shown.onEndAnimationEvent);
        return new("UIGetUpItemEventObject", new RectTransform { SizeDelta = new(160f, 150f) })
        {
            Children = [rising],
            Components = [shown, new StateAnimator { DefaultState = "Rise", States = { ["Rise"] = rise } }],
        };
    }
}
