namespace Fernhoof.Online;

/// <summary>
/// What the league service can do for an account besides leagues. Calls answer as those of <see cref="ILeagueBackend"/> do.
/// </summary>
public interface IAccountBackend
{
    /// <summary>Lets the player sign in to this account with another profile of the games service.</summary>
    void linkGoogle(string serverAuthCode, Action<PlayFabError?> done);

    /// <summary>With this key requests can be sealed before anybody has signed in.</summary>
    void getTitlePublicKey(Action<Reply<string>> done);

    /// <summary>Gives or, with a number below 0, takes. Answers the new balance.</summary>
    void changeCurrency(string currency, int amount, Action<Reply<CurrencyBalance>> done);

    void getCatalog(string catalogVersion, Action<Reply<List<CatalogItem>>> done);

    /// <summary>The part of a catalogue that one shop sells.</summary>
    void getStore(string catalogVersion, string storeId, Action<Reply<List<CatalogItem>>> done);

    /// <summary>Refused when the price is not the catalogue's. Answers what was bought.</summary>
    void purchase(string catalogVersion, string itemId, string currency, int price, Action<Reply<List<OnlineItem>>> done);

    void redeemCoupon(string catalogVersion, string couponCode, Action<Reply<List<OnlineItem>>> done);

    /// <summary>The player's own scores in the running seasons.</summary>
    void getStatistics(Action<Reply<Dictionary<string, int>>> done);

    /// <summary>Keeps a record with the account's entity. Answers the version that the profile has now.</summary>
    void setObject(string entityId, string entityType, string name, string json, Action<Reply<ProfileVersion>> done);

    /// <summary>The records by their names.</summary>
    void getObjects(string entityId, string entityType, Action<Reply<Dictionary<string, string>>> done);

    /// <summary>Addresses of the entity's files by their names.</summary>
    void getFiles(string entityId, string entityType, Action<Reply<Dictionary<string, string>>> done);

    /// <summary>Runs a function that the makers keep at the service. Answers its result, a record as text.</summary>
    void executeScript(string functionName, string parameterJson, Action<Reply<string>> done);

    /// <summary>A place for data of several players; its id.</summary>
    void createSharedGroup(Action<Reply<string>> done);

    /// <summary>Founds a club with this player as its head; its id.</summary>
    void createGroup(string groupName, string entityId, string entityType, Action<Reply<string>> done);
}

/// <summary>How much the player holds of one of the service's own currencies.</summary>
public sealed record CurrencyBalance(string Currency, int Amount);

/// <summary>Counts up with each change of the profile.</summary>
public sealed record ProfileVersion(int Number);
