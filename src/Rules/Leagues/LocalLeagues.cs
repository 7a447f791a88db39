/*
 * Holds the player's league entries and race bets, both looked up by league kind.
 */
namespace Fernhoof.Leagues;

public class LocalLeagues
{
    [Serialized] private List<LocalLeague> m_leagues = [];
    [Serialized] private List<LocalLeagueBet> m_bets = [];

    public List<LocalLeague> leagues => m_leagues;
    public List<LocalLeagueBet> bets => m_bets;

    public void initialize()
    {
    }

    public LocalLeague? find(eLeague league) => m_leagues.Find(entry => entry.childType == (int)league);

    /// <summary>
    /// Duplicates are not checked: find returns the first match, so call it before adding, as
    /// LeagueRules.findOrCreate does.
    /// </summary>
    public void Add(LocalLeague league) => m_leagues.Add(league);

    public LocalLeagueBet? findBet(eLeague league) => m_bets.Find(bet => bet.leagueKind == (int)league);

    public void AddBet(LocalLeagueBet bet) => m_bets.Add(bet);
}
