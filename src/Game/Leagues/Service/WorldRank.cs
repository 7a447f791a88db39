/*
 * Pairs a continent with its board entries, empty until a page replaces them.
 */
using Fernhoof.Online;

namespace Fernhoof.Leagues;

public class WorldRank
{
    public eContinental continent;
    public List<PlayerLeaderboardEntry> ranks = [];
}
