namespace Fernhoof.Online;

/// <summary>A page of a leaderboard.</summary>
public class GetLeaderboardResult
{
    public List<PlayerLeaderboardEntry> Leaderboard = [];
}

/// <summary>The part of a leaderboard around the player.</summary>
public class GetLeaderboardAroundPlayerResult
{
    public List<PlayerLeaderboardEntry> Leaderboard = [];
}
