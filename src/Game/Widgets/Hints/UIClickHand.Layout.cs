/*
 * Builds the pointing hand's template: an icon and a ring in one group, and an animator with a
 * looping clip for tapping, one for holding and a still state for rest.
 */
namespace Fernhoof.Widgets;

public partial class UIClickHand
{
    [Template("UI/Prefab/UIClickHand")]
    private static SceneObject build()
    {
        var hand = new UIClickHand();
        // Its finger tip is the place that it is put at; the hand comes from the right.
        var icon = Ui.icon("Hand", RectTransform.At(Anchor.TopLeft, -6f, 6f, 92f, 92f), "icon_hand");
        var ring = Ui.box("Ring", new RectTransform { SizeDelta = new(70f) }, new BoxStyle { Radius = 100f, Top = Color.Clear, Border = Color.White, BorderWidth = 6f });
        ring.IsTarget = false;
        var fade = ring.Owner.Add(new CanvasGroup { StopsPointer = false });
        // The group has no size, so setDir mirrors hand and ring about the place pointed at.
        hand.m_icons = Ui.group("Icons", new RectTransform { SizeDelta = default }, ring, icon);
        // The keys must be the eMotion names, since play looks states up by them. Toggle presses
        // the hand to 0.84 at 0.375 seconds, midway between 0.15 and 0.6, while the ring spreads
        // from 0.3 on. Idle only hides the ring.
        hand.m_animator = new StateAnimator
        {
            DefaultState = nameof(eMotion.Idle),
            States =
            {
                [nameof(eMotion.Toggle)] = new Clip(1.1f) { Loops = true }
                    .Track(time => icon.Transform.LocalScale = new(press(time, 0.15f, 0.6f)))
                    .Scale(ring, 0.2f, 1.3f, start: 0.3f, end: 0.9f).Fade(fade, 1f, 0f, start: 0.3f, end: 0.9f),
                [nameof(eMotion.Maintain)] = new Clip(1f) { Loops = true }
                    .Track(_ => icon.Transform.LocalScale = new(0.86f)).Scale(ring, 0.5f, 1.2f).Fade(fade, 1f, 0f),
                [nameof(eMotion.Idle)] = new Clip(0f).Track(_ => fade.Alpha = 0f),
            },
        };
        return new("UIClickHand", new RectTransform { SizeDelta = default }) { Components = [hand, hand.m_animator], Children = [hand.m_icons] };
    }

    /// <summary>Goes down and up between two times.</summary>
    private static float press(float time, float start, float end) =>
        1f - (0.16f * MathF.Sin(Math.Clamp((time - start) / (end - start), 0f, 1f) * MathF.PI));
}
