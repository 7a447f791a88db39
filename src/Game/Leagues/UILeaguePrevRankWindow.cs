/*
 * Fetches and lists the best players of a league's last season. initialize takes the league from
 * the window data and starts a routine that, a frame later, posts a wait message and sends the
 * request. The answer lifts the wait, fills the scroll view and settles whether the empty text
 * shows.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The best players of a league's last season.</summary>
public partial class UILeaguePrevRankWindow : UIGameWindow
{
    private const int Shown = 20;

    private UILeagueScrollView m_leagueScrollView = null!;

    /// <summary>Shown when there is nobody to list.</summary>
    private SceneObject m_empty = null!;

    private eLeague m_leagueType = eLeague.League1;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UILeaguePrevRankWindowData league)
            return;

        m_leagueType = league.leagueType;
        StartRoutine(requestGetLeaderboardList());
    }

    private void setWait(bool isWaiting) => GameMsgHelper.post(isWaiting ? SetActiveSceneWaitMsg.lay(this) : SetActiveSceneWaitMsg.lift());

    private IEnumerator requestGetLeaderboardList()
    {
        yield return null;
        setWait(true);
        var request = new C2S_GetLeaderBoard
        {
            eLeagueType = m_leagueType, currency = eCurrency.Gem, maxResultsCount = Shown, version = (int)eLeaderBoardMode.LastSeason,
        };
        GameServer.getInstance().requestCallback<S2C_GetLeaderBoard>(request, answer =>
        {
            // Lifted ahead of the checks below, so the wait also ends when the window was closed
            // meanwhile or the answer names no league.
            setWait(false);
            if (!this.IsAlive() || answer.league is null)
                return;

            // An answer without a result counts as an empty board, which still clears the list and
            // brings up the empty text.
            List<PlayerLeaderboardEntry> entries = answer.leaderboardResult?.Leaderboard ?? [];
            m_leagueScrollView.initialize(new UILeagueScrollView.Data { leaderboardResult = entries, isTop20 = answer.isTop20 });
            // Asks the list and not the entries, because the list leaves some out: a lone entry of
            // the player's own at position 25 adds no row.
            m_empty.SetActive(!m_leagueScrollView.haveItem());
        });
    }
}

public class UILeaguePrevRankWindowData : UIGameWindowData
{
    public eLeague leagueType;
}
