namespace Fernhoof.Leagues;

/// <summary>What was last read of leagues and boards.</summary>
public class LeagueMemory : Component
{
    public List<LeagueData> leagues { get; } = [];

    /// <summary>The best players of each continent.</summary>
    public List<WorldRank> worlds { get; } =
        [.. Enum.GetValues<eContinental>().Where(land => land != eContinental.None).Select(land => new WorldRank { continent = land })];

    /// <summary>Boards as they were last seen.</summary>
    public List<LeagueRankList> boards { get; } = [];

    /// <summary>Who is new on them, or has climbed.</summary>
    public List<LeagueRankList> news { get; } = [];

    public Action<string>? notice { get; set; }
}
