using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>What the places of a season bring, league by league.</summary>
public partial class UILeagueRewardWindow : UIGameWindow
{
    private UILeagueSelect m_select = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is UILeagueRewardWindowData league)
            m_select.setLeague(league.leagueType);
    }
}

public class UILeagueRewardWindowData : UIGameWindowData
{
    public eLeague leagueType;
}
