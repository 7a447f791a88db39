/*
 * Builds the window for a past season's board: the scrolling list and, over the same area, a
 * centred text for an empty board. The text starts hidden and is shown only once an answer has
 * left the list without rows.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UILeaguePrevRankWindow
{
    [Template("UI/Prefab/UILeaguePrevRankWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UILeaguePrevRankWindow
        {
            m_leagueScrollView = UILeagueScrollView.build("Players", RectTransform.Fill(24f, 56f, 18f, 24f)),
            m_empty = Ui.paragraph("Empty", RectTransform.Fill(60f, 60f, 60f, 60f), StringHelper.get("league_empty_board"), 24f, Theme.InkSoft, Anchor.Center).Owner,
        };
        window.m_empty.SetActive(false);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UILeaguePrevRankWindow", 620f, 580f, StringHelper.get("league_last_season"), window.onClose,
            window.m_leagueScrollView, window.m_empty)));
    }
}
