/*
 * Request without parameters for the leagues; the reply's list starts empty, not null.
 */
namespace Fernhoof;

public class C2S_GetLeagueList : C2S
{
    public C2S_GetLeagueList() => m_pid = (int)eProtocol.GetLeagueList;
}

public class S2C_GetLeagueList : S2C
{
    public List<LocalLeague> leagueList = [];
}
