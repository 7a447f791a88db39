/*
 * Builds a hand icon that glides up and down in a loop. UICallWindow spawns it as a hint and
 * removes it at the first stroke.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>Shows how a horse is stroked, until the player does it.</summary>
public class UICallStrokeHand : PoolObject
{
    /// <summary>
    /// Swing to each side of the middle height 20: y is 80 at the start, -40 after 0.75 seconds and
    /// 80 again at 1.5, so the loop has no jump.
    /// </summary>
    private const float Way = 60f;

    [Template("UI/Prefab/UICallStrokeHand")]
    private static SceneObject build()
    {
        Image hand = Ui.icon("Hand", new RectTransform { SizeDelta = new(110f) }, "icon_hand");
        return new SceneObject("UICallStrokeHand", new RectTransform { SizeDelta = default })
        {
            Components =
            [
                new UICallStrokeHand(),
                new StateAnimator
                {
                    DefaultState = "Stroke",
                    States = { ["Stroke"] = new Clip(1.5f) { Loops = true }.Track(time => hand.Rect().AnchoredPosition = new(130f, 20f + (MathF.Cos(time * MathF.Tau / 1.5f) * Way))) },
                },
            ],
            Children = [hand],
        };
    }
}
