using Fernhoof.Online;

namespace Fernhoof.Leagues;

/// <summary>A league's board as it was last seen, or the players on it who are in the news.</summary>
public class LeagueRankList
{
    public eLeague leagueType;
    public List<PlayerLeaderboardEntry> ranks = [];
}
