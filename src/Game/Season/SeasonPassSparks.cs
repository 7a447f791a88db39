/*
 * Builds an effect of nine stars that fly out from one point in a ring, grow and fade together,
 * driven by a single clip that the StateAnimator has as its default state.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>Stars that fly out from a level of the season pass when it is reached.</summary>
public class SeasonPassSparks : Component
{
    /// <summary>
    /// loadSeasonPassUpEffect destroys the effect after this time; the fade is over at 1.3, so no
    /// star is cut off in sight.
    /// </summary>
    public const float Seconds = 2f;

    private const int Count = 9;
    private const float Reach = 74f;

    [Template("Effect/Eff_SeasonPassUp")]
    private static SceneObject build()
    {
        var fade = new CanvasGroup { StopsPointer = false };
        var fly = new Clip(Seconds).Fade(fade, 1f, 0f, start: 0.6f, end: 1.3f);
        SceneObject sparks = Ui.group("Eff_SeasonPassUp", new RectTransform { SizeDelta = default });
        for (int i = 0; i < Count; i++)
        {
            SceneObject star = Ui.icon($"Star{i + 1}", new RectTransform { SizeDelta = new(i % 2 == 0 ? 30f : 20f) }, "mark_star").Owner;
            // Stars stand 40 degrees apart; even ones fly 74 far, odd ones 51.8. SinCos gives the
            // sine first, hence y before x.
            var (y, x) = MathF.SinCos(MathF.Tau * i / Count);
            fly.Move(star, Vector2.Zero, new Vector2(x, y) * (i % 2 == 0 ? Reach : Reach * 0.7f), end: 1.1f)
                .Scale(star, 0.2f, 1f, Ease.BackOut, end: 0.4f);
            star.SetParent(sparks, keepWorld: false);
        }

        sparks.Add(fade);
        sparks.Add(new StateAnimator { DefaultState = "Fly", States = { ["Fly"] = fly } });
        sparks.Add(new SeasonPassSparks());
        return sparks;
    }
}
