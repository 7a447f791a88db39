/*
 * Request for the time of one league, sent with a wait time; the league in the reply may be null.
 */
namespace Fernhoof;

public class C2S_GetLeagueTime : C2S
{
    public eLeague leagueType;
    public float waitTime;

    public C2S_GetLeagueTime() => m_pid = (int)eProtocol.GetLeagueTime;
}

public class S2C_GetLeagueTime : S2C
{
    public LocalLeague? league;
}
