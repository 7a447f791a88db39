/*
 * Builds the crown icon, gauge and reward box that both crown panels show, and hands them to the
 * panel's fields. A panel's build method calls dress first, then adds the panel to the returned
 * ground, so the fields are filled before the panel becomes a component.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The look that the crown panels of farm and race share.</summary>
internal static class CrownPanelLook
{
    internal static Box dress(UICrownRewardPanel panel, string name)
    {
        Image crown = Ui.icon("Crown", new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(0f, 0.5f), AnchoredPosition = new(34f, 0f), SizeDelta = new(56f) }, "Crown");
        Image box = Ui.icon("Box", new RectTransform { AnchorMin = new(1f, 0.5f), AnchorMax = new(1f, 0.5f), AnchoredPosition = new(-38f, 2f), SizeDelta = new(64f) }, "icon_Chest04");
        (panel.m_crownIcon, panel.m_rewardIcon) = (crown, box);
        panel.m_crownIconScaleEffect = crown.Owner.Add(new UIPoundingScaleEffect { m_destScale = 1.3f, m_speed = 4f });
        panel.m_gauge = Ui.valueGauge("Gauge", new RectTransform { SizeDelta = new(140f, 28f), AnchoredPosition = new(-2f, 0f) }, Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        panel.m_gauge.m_animationSpeed = 3f;
        // The states are keyed by the names of eBoxMotion, because setBoxMotion plays
        // motion.ToString(). Idle sets the box upright again after a swing was cut off.
        // EnableReceive swings it 9 degrees either way, two full swings in the first 0.5 seconds,
        // then holds it still until 1.1 seconds.
        panel.m_boxAnimator = box.Owner.Add(new StateAnimator
        {
            States =
            {
                [nameof(UICrownRewardPanel.eBoxMotion.Idle)] = new Clip(0f).Turn(box, 0f, 0f),
                [nameof(UICrownRewardPanel.eBoxMotion.EnableReceive)] = new Clip(1.1f) { Loops = true }
                    .Track(time => box.Transform.LocalEuler = new(0f, 0f, time < 0.5f ? 9f * MathF.Sin(time * MathF.Tau * 4f) : 0f)),
            },
        });
        Box ground = Ui.box(name, new RectTransform { SizeDelta = new(280f, 70f) }, Theme.Toast with { Radius = 35f }, crown, panel.m_gauge, box);
        panel.m_grayScaleImages = [ground, crown, box];
        return ground;
    }
}
