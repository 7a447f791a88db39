namespace Fernhoof.Online;

/// <summary>One line of a leaderboard.</summary>
public class PlayerLeaderboardEntry
{
    /// <summary>The position of a player who has no score yet.</summary>
    public const int NoPosition = -2;

    public string PlayFabId = "";
    public string DisplayName = "";

    /// <summary>Counted from 0.</summary>
    public int Position;

    public int StatValue;
    public PlayerProfile Profile = new();
}

public class PlayerProfile
{
    public string AvatarUrl = "";

    /// <summary>Country codes, the player's own first.</summary>
    public List<string> Locations = [];
}
