/*
 * Builds the touch effect's template: a ring that grows from 0.3 to full size while it fades out.
 */
namespace Fernhoof.Widgets;

public partial class UITouchEffect
{
    [Template("UI/Prefab/UITouchEffect")]
    private static SceneObject build()
    {
        var ring = Ui.box("Ring", new RectTransform { SizeDelta = new(90f) }, new BoxStyle { Radius = 100f, Top = Color.White.WithAlpha(0.1f), Border = Color.White, BorderWidth = 6f });
        ring.IsTarget = false;
        var fade = ring.Owner.Add(new CanvasGroup { StopsPointer = false });
        // The clip's 0.45 seconds are shorter than ShowTime, so the ring has faded before play
        // switches the object off.
        return new SceneObject("UITouchEffect", new RectTransform())
        {
            Children = [ring],
            Components =
            [
                new UITouchEffect(),
                new StateAnimator { DefaultState = "Play", States = { ["Play"] = new Clip(0.45f).Scale(ring, 0.3f, 1f).Fade(fade, 0.8f, 0f) } },
            ],
        };
    }
}
