namespace Fernhoof;

public class WorldRank
{
    public eContinental continent;
    public List<PlayerLeaderboardEntry> ranks = [];
}
