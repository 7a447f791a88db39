/*
 * Request for a leaderboard by league and currency, with a start position, a result limit and a
 * version; the reply has room for a plain result and one around the player, either of which may be
 * null.
 */
namespace Fernhoof;

public class C2S_GetLeaderBoard : C2S
{
    public eLeague eLeagueType;
    public eCurrency currency;
    public int startPosition;
    public int maxResultsCount;
    public int version;

    public C2S_GetLeaderBoard() => m_pid = (int)eProtocol.GetLeaderBoard;
}

public class S2C_GetLeaderBoard : S2C
{
    public LocalLeague? league;
    public GetLeaderboardResult? leaderboardResult;
    public GetLeaderboardAroundPlayerResult? leaderboardAroundResult;
    public bool isTop20;
}
