/*
 * Builds the short effect for new mating chances: five hearts side by side that pop up, rise and
 * fade together. One clip of EffectTime drives them all, and the state animator plays it as its
 * default state.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIMateChance
{
    /// <summary>Hearts that rise from the number.</summary>
    [Template("Effect/Eff_BreedOpportunity")]
    private static SceneObject buildEffect()
    {
        // Lets clicks through to what lies beneath the hearts.
        var fade = new CanvasGroup { StopsPointer = false };
        var rise = new Clip(EffectTime).Fade(fade, 1f, 0f, start: 1.2f);
        SceneObject effect = Ui.group("Eff_BreedOpportunity", new RectTransform { SizeDelta = default });
        for (int i = 0; i < 5; i++)
        {
            SceneObject heart = Ui.centred(Ui.icon($"Heart{i + 1}", RectTransform.At(Anchor.Center, (i - 2) * 24f, 0f, 30f, 30f), "icon_event_heart").Owner);
            // Starts are 0, 0.15, 0.3, 0 and 0.15 seconds, heights 70, 87, 104, 81 and 98, so
            // neighbours don't move in step.
            float start = i % 3 * 0.15f;
            float height = 70f + (i * 17 % 40);
            rise.Scale(heart, 0.2f, 1f, Ease.BackOut, start, start + 0.4f);
            // A late heart doesn't reach its full height: the third has risen 1.7 / 2 of 104,
            // about 88, when the clip ends.
            rise.Track(time => heart.Rect().AnchoredPosition = heart.Rect().AnchoredPosition with { Y = height * Math.Clamp((time - start) / EffectTime, 0f, 1f) });
            heart.SetParent(effect, keepWorld: false);
        }

        effect.Add(fade);
        effect.Add(new StateAnimator { DefaultState = "Rise", States = { ["Rise"] = rise } });
        return effect;
    }
}
