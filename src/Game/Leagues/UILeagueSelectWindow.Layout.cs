/*
 * Builds the window that sets the leagues beside each other, with a box for the honour race below
 * them. card makes a profile for each league, ties its fields to the card's widgets and appends it
 * to m_LeagueProfiles, which initialize later goes through by index. The buttons lead back into
 * the window: onLeague with the card's number, onCheer for the race.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UILeagueSelectWindow
{
    /// <summary>
    /// One colour for each league, read at league - 1; a fourth card would need a fourth colour
    /// here.
    /// </summary>
    private static readonly Color[] s_colors = [Theme.Warm, Theme.Off, Theme.Star];

    [Template("UI/Prefab/UILeagueSelectWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UILeagueSelectWindow();
        // The cards come from a lazy Select, so m_LeagueProfiles fills only as the row goes
        // through it. Going through that sequence twice would build the cards and add their
        // profiles twice.
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UILeagueSelectWindow", 880f, 560f, StringHelper.get("label_leagues"), window.onClose,
            Ui.row("Leagues", RectTransform.TopBar(338f, 30f, 30f, 62f), 16f, Anchor.Center, Enumerable.Range(1, 3).Select(league => card(window, league))),
            Ui.box("Honour", RectTransform.BottomBar(112f, 36f, 36f, 28f), Theme.Hollow,
                Ui.icon("Icon", RectTransform.At(Anchor.Left, 16f, 0f, 76f, 76f), "icon_ribbon"),
                Ui.paragraph("Text", RectTransform.Fill(108f, 18f, 270f, 14f), StringHelper.get("league_honour_rules"), 18f, align: Anchor.Left),
                Ui.button("HonourRace", RectTransform.At(Anchor.Right, -18f, 0f, 236f, 70f), StringHelper.get("league_honour_race"), window.onCheer, eButtonLook.Magic)))));
    }

    private static SceneObject card(UILeagueSelectWindow window, int league)
    {
        var profile = new UIItemLeagueProfile();
        // The order of adding counts: initialize takes index 0 for league 1, index 1 for league 2
        // and so on.
        window.m_LeagueProfiles.Add(profile);
        // The profile's fields are assigned while the arguments are evaluated, so it has its
        // widgets by the time it is added to the finished card. The league's icon has no picture
        // yet and the labels are empty until the profile is initialized.
        return Ui.box($"League{league}", new RectTransform { SizeDelta = new(256f, 330f) }, Theme.Card,
            Ui.box("Well", RectTransform.TopBar(138f, 12f, 12f, 12f), Theme.well(s_colors[league - 1]),
                profile.m_imgLeague = Ui.icon("Icon", RectTransform.At(Anchor.Center, 0f, 0f, 116f, 116f), null),
                profile.m_imgLeagueLock = Ui.icon("Lock", RectTransform.At(Anchor.Center, 0f, 0f, 90f, 90f), "icon_lock")),
            profile.m_txtLeagueName = Ui.label("Name", RectTransform.TopBar(34f, 12f, 12f, 154f), "", 24f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.row("Grades", RectTransform.TopBar(28f, 12f, 12f, 188f), 6f, Anchor.Center,
                Ui.icon("Star", new RectTransform { SizeDelta = new(24f) }, "mark_star"),
                Ui.fitWidth(profile.m_txtGrade = Ui.label("Grade", new RectTransform { SizeDelta = new(50f, 26f) }, "", 19f, Theme.Ink, Anchor.Left, FontWeight.Black))),
            Ui.row("Season", RectTransform.TopBar(28f, 6f, 6f, 216f), 6f, Anchor.Center,
                Ui.fitWidth(profile.m_txtRemain = Ui.label("Remain", new RectTransform { SizeDelta = new(90f, 26f) }, "", 15f, Theme.InkSoft)),
                Ui.fitWidth(profile.m_txtTime = Ui.label("Time", new RectTransform { SizeDelta = new(80f, 26f) }, "", 17f, Theme.Calm, Anchor.Left, FontWeight.Black))),
            Ui.button($"Enter{league}", RectTransform.BottomBar(58f, 20f, 20f, 14f), StringHelper.get("label_select"), () => window.onLeague(league)))
            .Owner.Add(profile).Owner;
    }
}
