/*
 * Shows the leagues side by side and leads on into one of them or into the honour race. initialize
 * finds each card's league item by way of the ticket table and hands its ids to the profile.
 * onLeague posts a message and closes the window, while onCheer first requests players for the
 * race of League3 and posts the scene change from the callback.
 */
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>All leagues beside each other, and the way to a race against the best of the highest one.</summary>
public partial class UILeagueSelectWindow : UIGameWindow
{
    /// <summary>
    /// How many players are asked for when the honour race is set up.
    /// </summary>
    private const int Rivals = 10;

    /// <summary>In the order of the leagues.</summary>
    private readonly List<UIItemLeagueProfile> m_LeagueProfiles = [];

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);

        LeagueTicketTable tickets = GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable);
        for (int i = 0; i < m_LeagueProfiles.Count; i++)
        {
            // Cards count from 0 and leagues from 1: the card at index 2 takes the ticket row of
            // league 3, and that row's id finds the player's league item.
            if (tickets.findRowByKind((eLeague)(i + 1)) is not { } ticket || ItemHelper.instance.getItem(ticket.id) is not LocalLeague league)
                return;

            m_LeagueProfiles[i].initialize(league.uuid, league.raceId);
        }
    }

    /// <summary>Enters a league; they count from 1.</summary>
    public void onLeague(int index)
    {
        GameMsgHelper.post(new GotoLeague(0, index));
        onClose();
    }

    public void onCheer()
    {
        if (ItemHelper.instance.getItem((int)eItem.League, (int)eLeague.League3) is not LocalLeague league)
            return;

        // Both values are read before the request, so the callback uses them as they were at the
        // click.
        int raceId = league.raceId;
        int leagueType = league.leagueType;
        FarmHorseController.getInstance().requestGetLeaguePlayers(raceId, Rivals, (int)eLeaderBoardMode.CheerField, () => GameMsgHelper.post(
            new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.LeagueCheer, null, new GameCutSceneHelper.cutSceneData { m_raceId = raceId, m_tourId = leagueType })));
    }
}

public class UILeagueSelectWindowData : UIGameWindowData;
