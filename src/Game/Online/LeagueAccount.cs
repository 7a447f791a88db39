namespace Fernhoof.Online;

/// <summary>The account that a sign-in opened. Some calls know it by its id, others by the id and type of its entity.</summary>
public sealed record LeagueAccount(string PlayFabId, string EntityId, string EntityType);

/// <summary>What the league service knows of the player himself.</summary>
public class AccountProfile : PlayerProfile
{
    public string DisplayName = "";

    /// <summary>Set for everybody who was ever shut out.</summary>
    public DateTime? BannedUntil;

    public DateTime Created;
}
