/*
 * Keeps the player's league entries and bets in one serialized field.
 */
namespace Fernhoof.Leagues;

public class LeagueDB : LocalDB
{
    [Serialized] private LocalLeagues m_leagues = new();

    public LocalLeagues leagues => m_leagues;
}
