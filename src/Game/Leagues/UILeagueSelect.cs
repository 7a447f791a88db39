/*
 * Shows the prizes of one league at a time. select, onClick and outside callers meet in setLeague,
 * which remembers the league, colours its button, finds its ticket row and uses that row's id to
 * get the reward rows. The two public lists must be filled beforehand, in the order of the leagues
 * and of the prizes, because they are matched by index.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The prizes of a season; the player turns from league to league.</summary>
public class UILeagueSelect : UIHelpWindowPage
{
    /// <summary>One for each league, in their order.</summary>
    public List<LeagueType> m_leagueTypes = [];

    /// <summary>As many as a league has prizes.</summary>
    public List<RankDesc> m_rankList = [];

    public Color m_selectColor = new(1f, 0.92156863f, 0.015686275f, 1f);
    public Color m_unselectColor = Color.White;

    /// <summary>
    /// Remembers the last choice, so a page that is selected again comes back to the same league.
    /// </summary>
    private eLeague m_leagueType = eLeague.League1;

    public override void select()
    {
        base.select();
        setLeague(m_leagueType);
    }

    public void onClick(int leagueType) => setLeague((eLeague)leagueType);

    public void setLeague(eLeague leagueType)
    {
        m_leagueType = leagueType;
        // Leagues count from 1 and the list from 0, so league 2 colours index 1 and the others
        // fall back to the unselected colour.
        for (int i = 0; i < m_leagueTypes.Count; i++)
            m_leagueTypes[i].selectBg.Color = i == (int)leagueType - 1 ? m_selectColor : m_unselectColor;

        var tables = GameTableHelper.instance;
        if (tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(leagueType) is not { } league)
            return;

        List<LeagueRewardRow> prizes = tables.getTable<LeagueRewardTable>(eTable.LeagueRewardTable).findRowByLeagueId(league.id);
        // The loop below walks both lists with one index; more prizes than rows would run past the
        // end.
        if (prizes.Count != m_rankList.Count)
            return;

        for (int i = 0; i < prizes.Count; i++)
        {
            m_rankList[i].rank.Text = describe(prizes[i]);
            m_rankList[i].reward.Text = StringHelper.getCommaInt(prizes[i].rewardCount);
        }
    }

    /// <summary>
    /// Places 1 to 1 read as one place, 4 to 10 as a range, and 11 to -1 as everything from 11 on.
    /// </summary>
    private static string describe(LeagueRewardRow prize)
    {
        string first = StringHelper.getCommaInt(prize.rankMin);
        if (prize.rankMin == prize.rankMax)
            return StringHelper.get("places_one", first);

        return prize.rankMax == -1
            ? StringHelper.get("places_from", first)
            : StringHelper.get("places_range", first, StringHelper.getCommaInt(prize.rankMax));
    }

    public sealed class LeagueType
    {
        public string descriptionCode = "";
        public required Graphic selectBg;
    }

    public sealed class RankDesc
    {
        public required Label rank;
        public required Label reward;
    }
}
