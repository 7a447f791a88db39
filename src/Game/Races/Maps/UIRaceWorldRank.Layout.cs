/*
 * Builds the panel of a continent's best riders together with the animation of its turn. The panel
 * starts transparent, setAniEnable plays the clip, and the clip's end calls setDisableRank, which
 * hands the turn on.
 */
using Fernhoof.Leagues;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceWorldRank
{
    private const float Shown = 4f;

    internal static UIRaceWorldRank build(eContinental continent, RectTransform rect)
    {
        var rank = new UIRaceWorldRank { m_eContinental = continent, m_group = new CanvasGroup { Alpha = 0f, StopsPointer = false } };
        SceneObject panel = Ui.box(continent.ToString(), rect, Theme.Row,
            rank.m_txtName = Ui.label("Name", RectTransform.TopBar(40f, 20f, 20f, 12f), "", 27f, Theme.Ink, Anchor.Center, FontWeight.Black),
            rank.m_rankScrollView = UILeagueScrollView.build("Riders", RectTransform.Fill(4f, 58f, 0f, 10f))).Owner;
        panel.Add(rank.m_group);
        // Fades over 0.3 at both ends of a 4.6 clip: alpha is 0.5 at 0.15, 1 from 0.3 to 4.3, and
        // 0.5 again at 4.45.
        rank.m_ani = panel.Add(new StateAnimator
        {
            States = { [Show] = new Clip(Shown + 0.6f).Track(time => rank.m_group.Alpha = Math.Clamp(Math.Min(time, Shown + 0.6f - time) / 0.3f, 0f, 1f)).AtEnd(rank.setDisableRank) },
        });
        return panel.Add(rank);
    }
}
