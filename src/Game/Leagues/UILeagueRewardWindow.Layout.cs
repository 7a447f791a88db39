/*
 * Builds the window of season prizes: a row of league buttons above a column of prize rows, both
 * driven by one UILeagueSelect. choice and rank register what they build in that component's
 * lists, and a click on a league goes to its onClick, which recolours the buttons and fills the
 * rows. The window keeps the same component, to open it at the league it is given.
 */
using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UILeagueRewardWindow
{
    private const int Leagues = 3;
    /// <summary>
    /// Has to equal the number of reward rows a league has in its table, since setLeague writes no
    /// prizes when the two counts differ.
    /// </summary>
    private const int Ranks = 6;

    [Template("UI/Prefab/UILeagueRewardWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var select = new UILeagueSelect { m_selectColor = Theme.Star.Lighter(0.45f) };
        var window = new UILeagueRewardWindow { m_select = select };
        SceneObject page = Ui.group("Page", RectTransform.Fill(28f, 56f, 28f, 26f),
            Ui.row("Leagues", RectTransform.TopBar(96f), 10f, Anchor.Center, Enumerable.Range(1, Leagues).Select(league => choice(select, league))),
            Ui.column("Ranks", RectTransform.Fill(0f, 108f), 6f, fits: false, Enumerable.Range(1, Ranks).Select(_ => rank(select))));
        page.Add(select);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UILeagueRewardWindow", 600f, 540f, StringHelper.get("league_season_prizes"), window.onClose, page)));
    }

    private static SceneObject choice(UILeagueSelect select, int league)
    {
        string number = league.ToString(CultureInfo.InvariantCulture);
        var type = new UILeagueSelect.LeagueType
        {
            descriptionCode = $"league_{number}",
            selectBg = Ui.box($"League{number}", new RectTransform { SizeDelta = new(174f, 92f) }, Theme.Plain with { Radius = 18f, Border = Theme.Line, BorderWidth = 2f },
                Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -4f, 58f, 58f), $"icon_league_{number}"),
                Ui.label("Name", RectTransform.BottomBar(28f, 6f, 6f, 4f), StringHelper.get($"league_{number}"), 17f)),
        };
        // The position in this list stands for the league: league 1 is added first and lands at
        // index 0, where setLeague looks for it.
        select.m_leagueTypes.Add(type);
        // league is this call's own parameter, so each button keeps its own number for the click.
        return Ui.pressable(type.selectBg, () => select.onClick(league)).Owner;
    }

    private static SceneObject rank(UILeagueSelect select)
    {
        var desc = new UILeagueSelect.RankDesc
        {
            rank = Ui.label("Rank", RectTransform.Fill(20f, 0f, 130f, 2f), "", 22f, Theme.Ink, Anchor.Left),
            reward = Ui.label("Reward", RectTransform.RightBar(76f, right: 56f), "", 23f, Theme.Ink, Anchor.Right, FontWeight.Black),
        };
        // setLeague pairs rows and prizes by index, so the first row built shows the first prize
        // of the table's list.
        select.m_rankList.Add(desc);
        return Ui.box("Place", new RectTransform { SizeDelta = new(0f, 52f) }, Theme.Row, desc.rank, desc.reward, Ui.icon("Gem", RectTransform.At(Anchor.Right, -14f, 0f, 36f, 36f), "Cash"));
    }
}
