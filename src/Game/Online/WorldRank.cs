/*
 * Pairs a continent with leaderboard lines; the list starts empty.
 */
namespace Fernhoof.Online;

public class WorldRank
{
    public eContinental continent;
    public List<PlayerLeaderboardEntry> ranks = [];
}
