/*
 * Builds three kinds of list row for the same component: a plain runner, a runner to bet on, and a
 * player of a league. Each template fills only the fields its row shows and leaves the others
 * null, which the component's setters allow for. All of them pass through finish, which adds the
 * shared grounds and attaches the component.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceStartHorse
{
    /// <summary>
    /// Has no cap, ribbon or rank, so it suits set alone.
    /// </summary>
    [Template("UI/Prefab/UIRaceStartHorse")]
    private static SceneObject build()
    {
        var row = new UIRaceStartHorse();
        return finish(row, 39f,
            row.m_name = Ui.label("Name", RectTransform.Fill(16f, 2f, 88f, 3f), "", 19f, Theme.Ink, Anchor.Left),
            row.m_odds = Ui.label("Odds", RectTransform.RightBar(80f, right: 12f), "", 19f, Theme.Ink, Anchor.Right, FontWeight.Black));
    }

    [Template("UI/Prefab/UIRaceRouletteHorse")]
    private static SceneObject buildBet()
    {
        var row = new UIRaceStartHorse();
        // The odds reach 12 + 72 = 84 in from the right, just where the ribbon begins. The cap
        // ends at 50 and the name starts at 54.
        return finish(row, 46f,
            row.m_objHat = Ui.group("Cap", RectTransform.At(Anchor.Left, 8f, 0f, 42f, 42f),
                row.m_imgHat = Ui.icon("Icon", RectTransform.Fill(), null),
                row.m_txtHat = Ui.bold("Number", RectTransform.Fill(0f, 16f), "", 17f)),
            row.m_name = Ui.paragraph("Name", RectTransform.Fill(54f, 2f, 112f, 3f), "", 18f, Theme.Ink, Anchor.Left),
            row.m_objTrumpet = Ui.icon("Bet", RectTransform.At(Anchor.Right, -84f, 0f, 32f, 32f), "ribbon").Owner,
            row.m_odds = Ui.label("Odds", RectTransform.RightBar(72f, right: 12f), "", 20f, Theme.Ink, Anchor.Right, FontWeight.Black));
    }

    [Template("UI/Prefab/UIRaceLeagueHorse")]
    private static SceneObject buildPlayer()
    {
        var row = new UIRaceStartHorse();
        // From the left, the rank ends at 48, the picture spans 52 to 94, the flag 100 to 128, and
        // the name starts at 136. There are no odds, which setLeagueCheer does not touch.
        return finish(row, 52f,
            row.m_txtRank = Ui.label("Rank", RectTransform.LeftBar(40f, left: 8f), "", 22f, Theme.InkSoft, Anchor.Center, FontWeight.Black),
            row.userPictureImage = Ui.icon("Picture", RectTransform.At(Anchor.Left, 52f, 0f, 42f, 42f), null),
            row.userFlagImage = Ui.icon("Flag", RectTransform.At(Anchor.Left, 100f, 0f, 28f, 28f), null),
            row.m_name = Ui.label("Name", RectTransform.Fill(136f, 2f, 50f, 3f), "", 20f, Theme.Ink, Anchor.Left),
            row.m_objTrumpet = Ui.icon("Cheer", RectTransform.At(Anchor.Right, -12f, 0f, 32f, 32f), "ribbon").Owner);
    }

    /// <summary>The ground of every row, in its two lights.</summary>
    private static SceneObject finish(UIRaceStartHorse row, float high, params IEnumerable<SceneObject> parts)
    {
        var rounded = Theme.Row with { Radius = 12f };
        // The name must exist by now; it does, because the parts are evaluated before the call.
        // Without markup, a name with angle brackets is shown as written.
        row.m_name.HasMarkup = false;
        // Kept as a scene object because set and setLeagueCheer switch it on or off as a whole.
        row.m_myBg = Ui.box("Mine", RectTransform.Fill(), Theme.RowChosen with { Radius = 12f }).Owner;
        row.m_myHorseNumber = Ui.box("Looked", RectTransform.Fill(), new BoxStyle { Radius = 12f, Top = Theme.Calm.WithAlpha(0.12f), Border = Theme.Calm, BorderWidth = 3f }).Owner;
        // Hidden until setSelectHorseNumber marks this row.
        row.m_myHorseNumber.SetActive(false);
        // The two grounds come before the parts in the child order, so that they lie behind them.
        // Only the height is given; the width is left at 0.
        SceneObject tree = Ui.box("Runner", new RectTransform { SizeDelta = new(0f, high) }, rounded, [row.m_myBg, row.m_myHorseNumber, .. parts]);
        tree.Add(row);
        return tree;
    }
}
