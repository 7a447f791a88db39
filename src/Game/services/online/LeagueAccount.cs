namespace Fernhoof;

/// <summary>Who the player is on the league boards.</summary>
public record LeagueAccount(string PlayerId, string DisplayName, string AvatarUrl, string Country);
