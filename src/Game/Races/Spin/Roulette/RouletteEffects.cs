/*
 * Builds three separate effects for the wheel, each from a template of its own. The rolling light
 * has no timer, so whoever shows it must also take it away. The paper and the final ring carry a
 * UISelfInactiveObject, which ends them by itself after their active time.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What is seen around the wheel.</summary>
public static class RouletteEffects
{
    /// <summary>Light that turns with the wheel.</summary>
    [Template("Effect/Effect_RollingRoullet")]
    private static SceneObject buildRolling() => new("Rolling", new RectTransform { SizeDelta = new(620f) })
    {
        Components = [new LightRays { Color = Color.Hex(0xFFC83A, 0.85f) }],
    };

    /// <summary>Paper in the air.</summary>
    [Template("Effect/UIBirthEffect")]
    private static SceneObject buildResult() => new("Result", RectTransform.Fill())
    {
        Components = [new CanvasGroup { StopsPointer = false }, new Confetti { isBurstWhenShown = true }, new UISelfInactiveObject { m_activeTime = 4f }],
    };

    /// <summary>A ring of light that leaves the wheel.</summary>
    [Template("Effect/Eff_RouletteFinal")]
    private static SceneObject buildFinal()
    {
        // Made before the rest, because the animation has to move the same object that becomes the
        // child.
        var ring = new SceneObject("Ring", new RectTransform { SizeDelta = new(470f) }).Add(new RingArt { width = 16f, Color = Theme.Star });
        return new("Final", new RectTransform { SizeDelta = default })
        {
            // The ring grows from 0.9 to 1.35 while it fades out. The clip loops after 0.8
            // seconds, but the active time is up at 0.75, before a second ring would start.
            Components =
            [
                new CanvasGroup { StopsPointer = false },
                new UISelfInactiveObject { m_activeTime = 0.75f, m_inactiveSpeed = 20f },
                new StateAnimator
                {
                    DefaultState = "Leave",
                    States = { ["Leave"] = new Clip(0.8f) { Loops = true }.Scale(ring, 0.9f, 1.35f).Tint(ring, Theme.Star, Theme.Star.WithAlpha(0f)) },
                },
            ],
            Children = [ring],
        };
    }
}
