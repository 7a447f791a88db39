/*
 * Builds the block that praises the player's horse, and the confetti that goes with it.
 * buildMyRanking fills m_myRanking and m_gradeAnimator, so it must run before setMyHorse and
 * setGradeMotion, which write to those labels and play one of the two clips.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public abstract partial class UIRaceResultBaseWindow
{
    /// <summary>
    /// The player's place in large digits with name, time and crowns beside it, all above the horse. The first three places come in with a bang, with rays
    /// behind them and paper in the air.
    /// </summary>
    protected SceneObject buildMyRanking(RectTransform rect, Confetti confetti)
    {
        Label place = Ui.bold("Ranking", new RectTransform { SizeDelta = new(300f, 150f), AnchoredPosition = new(-168f, 44f) }, "", 126f, Color.Hex(0x9C4A10));
        place.BottomColor = Color.Hex(0xFFD24D);
        var line = m_myRanking = new MyRanking
        {
            ranking = place,
            horseName = Ui.bold("Name", new RectTransform { SizeDelta = new(330f, 42f), AnchoredPosition = new(160f, 74f) }, "", 34f, align: Anchor.Left),
            raceTime = Ui.bold("Time", new RectTransform { SizeDelta = new(330f, 34f), AnchoredPosition = new(160f, 36f) }, "", 25f, align: Anchor.Left),
            raceResultCrownParent = Ui.group("Crowns", new RectTransform { SizeDelta = default, AnchoredPosition = new(222f, 34f) }),
        };
        // A horse's name must show as written, whatever signs it contains.
        line.horseName.HasMarkup = false;
        // They end before the horse's face.
        LightRays rays = new SceneObject("Rays", new RectTransform { SizeDelta = new(300f), AnchoredPosition = new(-168f, 40f) }).Add(new LightRays { Color = Color.Clear });
        // Name, time and crowns share one CanvasGroup, so that a single fade brings them in
        // together.
        SceneObject facts = Ui.group("Facts", RectTransform.Fill(), line.horseName, line.raceTime, line.raceResultCrownParent);
        var fade = facts.Add(new CanvasGroup { StopsPointer = false });
        SceneObject group = Ui.group("MyRanking", rect, rays, place, facts);
        Color light = Color.Hex(0xFFF0B0, 0.5f);
        // setGradeMotion plays a state by the name of its enum value, so the keys must match;
        // nameof keeps them in step. In the first clip the place lands by 0.6 while confetti and
        // applause start at 0.3 and the facts follow from 0.45. In the other the place ends
        // smaller, at 0.86, and the rays stay clear.
        m_gradeAnimator = group.Add(new StateAnimator
        {
            States =
            {
                [nameof(eGradeMotion.ResultGrade123)] = new Clip(0.9f)
                    .Scale(place, 3.2f, 1f, Ease.BounceOut, end: 0.6f).Turn(place, -16f, 0f, end: 0.5f)
                    .Tint(rays, light.WithAlpha(0f), light, start: 0.35f).Fade(fade, 0f, 1f, start: 0.45f, end: 0.75f)
                    .At(0.3f, confetti.burst).At(0.3f, static () => GameSoundHelper.post(eSfxId.Race_Result_clap)),
                [nameof(eGradeMotion.ResultGradeothes)] = new Clip(0.5f)
                    .Scale(place, 0.6f, 0.86f, Ease.BackOut).Tint(rays, Color.Clear, Color.Clear).Fade(fade, 0f, 1f),
            },
        });
        return group;
    }

    /// <summary>
    /// Static and internal because UICountryWonWindow, which does not derive from this class, uses
    /// it too.
    /// </summary>
    internal static Confetti buildConfetti() => new SceneObject("Confetti", RectTransform.Fill()).Add(new Confetti());
}
