/*
 * Builds the loading screen with its swinging horseshoe, and keeps the version and debug labels in
 * fields for OnWake, which fills the one and shows or hides the other.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Scenes;

public partial class UIGameSceneLoader
{
    [Template("UI/Prefab/UIGameSceneLoader")]
    private static SceneObject build()
    {
        var screen = new UIGameSceneLoader { m_minShowTime = 0.6f };
        var shoe = Ui.icon("Shoe", new RectTransform { SizeDelta = new(190f), AnchoredPosition = new(0f, 70f) }, "horseshoe");
        shoe.Owner.Add(new StateAnimator { DefaultState = "Swing", States = { ["Swing"] = new Clip(2.4f) { Loops = true }.Turn(shoe, -16f, 16f, Ease.InOut, end: 1.2f).Track(time => swingBack(shoe, time)) } });
        return LoadingLook.build(screen, Theme.Sky,
            shoe,
            screen.m_version = Ui.label("Version", RectTransform.At(Anchor.BottomRight, -20f, 12f, 200f, 24f), "", 16f, Color.White.WithAlpha(0.75f), Anchor.Right),
            screen.m_debug = Ui.label("Debug", RectTransform.At(Anchor.BottomLeft, 20f, 12f, 200f, 24f), "DEBUG", 16f, Theme.Warm, Anchor.Left));
    }

    /// <summary>
    /// Turn covers the first 1.2 seconds, from -16 to 16 degrees. This covers the rest of the 2.4:
    /// an eased share of 0 gives 16, a share of 1 gives 16 - 32 = -16, where the loop begins again.
    /// </summary>
    private static void swingBack(Component shoe, float time)
    {
        if (time > 1.2f)
            shoe.Transform.LocalEuler = new(0f, 0f, 16f - (32f * Ease.InOut.Apply((time - 1.2f) / 1.2f)));
    }
}
