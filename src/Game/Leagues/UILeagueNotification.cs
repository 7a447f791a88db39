using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The player is paid for the last season of a league.</summary>
public class UILeagueNotification : UIGameNotification
{
    /// <summary>Only this league; the total stands for all of them.</summary>
    public eLeague m_league = eLeague.Total;

    /// <summary>A league whose prize waits; null when there is none.</summary>
    public static eLeague? findPrize() => findPrizes().FirstOrDefault() is { } league ? (eLeague)league.leagueType : null;

    public override void refresh()
    {
        base.refresh();
        setActive(findPrizes().Any(league => m_league == eLeague.Total || league.leagueType == (int)m_league));
    }

    private static IEnumerable<LocalLeague> findPrizes() => ItemHelper.instance.getItems((int)eItem.League).OfType<LocalLeague>()
        .Where(static league => LeagueService.current.findLeagueData((eLeague)league.leagueType) is { } season && league.hasPrize(season.v));
}
