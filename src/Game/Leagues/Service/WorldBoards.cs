using Fernhoof.Online;

namespace Fernhoof.Leagues;

/// <summary>The best players of each continent, whose board is named after it.</summary>
public static class WorldBoards
{
    private const int WorldRankCount = 3;

    extension(PlayFabHelper online)
    {
        public List<WorldRank> worldList => online.remember<LeagueMemory>().worlds;

        public void getWorldRankList()
        {
            foreach (var world in online.worldList)
                online.getWorldRankList(world.continent);
        }

        /// <summary>Reads a continent's best players anew. Until they arrive, or when they do not, the old ones stay.</summary>
        public void getWorldRankList(eContinental eConti)
        {
            if (online.worldList.Find(world => world.continent == eConti) is { } found)
                online.GetLeaderboardNormal(eConti.ToString(), 0, WorldRankCount, page => found.ranks = page.Leaderboard, null);
        }

        public List<PlayerLeaderboardEntry>? findWorldRankList(eContinental eConti) =>
            online.worldList.Find(world => world.continent == eConti)?.ranks;
    }
}
