/*
 * Passes race and league type to the farm screen when it runs, and does nothing without one.
 */
namespace Fernhoof.Client;

/// <summary>Opens a league.</summary>
public class GotoLeague(int raceId, int leagueType) : Msg
{
    public int m_raceId = raceId;
    public int m_leagueType = leagueType;

    public override void action() => UIScene.instance<IFarmScreen>()?.setLeagueMode(m_raceId, m_leagueType);
}
