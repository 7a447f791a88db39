using System.Globalization;

namespace Fernhoof.Online;

/// <summary>The player's account: other ways into it, its texts and records, and clubs.</summary>
public partial class PlayFabHelper
{
    private const string AvatarKey = "Avatar";

    /// <summary>Pairs of who founded a club, and the club's id.</summary>
    public HashSet<(string EntityId, string GroupId)> EntityGroupPairs { get; } = [];

    public Dictionary<string, string> GroupNameById { get; } = [];

    /// <summary>The game plays on without the league service until the next sign-in.</summary>
    public void LogOutPlayFab()
    {
        IsLoggedOnPlayFab = false;
        (FacebookUserName, myLocation) = ("", "");
        (myAvatarUrl, FacebookUserPictureSprite) = (DefaultPicture, null);
    }

    public void LinkWithGoogle(string AuthCode, Action<bool> cb) =>
        call(reply => backend.linkGoogle(AuthCode, reply), () => cb(true), _ => cb(false));

    public void GetTitlePublicKey(Action<bool> cb) => call<string>(backend.getTitlePublicKey, _ => cb(true), _ => cb(false));

    /// <summary>Adds to several scores at once.</summary>
    public void SetStat(IReadOnlyDictionary<string, int> stats) =>
        call(reply => backend.updateStatistics(stats, reply), () => Log.Trace("Values saved"), _ => Log.Trace("Saving values failed"));

    public void GetStat(Action<Dictionary<string, int>>? resultCallbackLocal = null) =>
        call(backend.getStatistics, resultCallbackLocal, _ => Log.Trace("Loading values failed"));

    /// <summary>Keeps texts that nobody else may read.</summary>
    public void SetData(IReadOnlyDictionary<string, string> datas) => call(
        reply => backend.updateUserData(datas, isPublic: false, reply), () => Log.Trace("Data saved"), _ => Log.Trace("Saving data failed"));

    /// <summary>Takes over the picture that a player has published.</summary>
    public void GetPlayerAvatarData(string userId) => call<string>(reply => backend.getUserData(userId, AvatarKey, reply), picture =>
    {
        if (picture.Length > 0)
            myAvatarUrl = picture;
    }, _ => Log.Trace("Loading data failed"));

    public void GetPlayerObject(Action<Dictionary<string, string>>? resultCallbackLocal = null) =>
        call(reply => backend.getObjects(myEntityID, myEntityType, reply), resultCallbackLocal);

    public void GetPlayerFiles() => call<Dictionary<string, string>>(
        reply => backend.getFiles(myEntityID, myEntityType, reply),
        files => Log.Trace(string.Create(CultureInfo.InvariantCulture, $"Loading {files.Count} files")));

    public void CreateSharedGroup() => call<string>(backend.createSharedGroup, id => Log.Trace(id));

    public void CreateGroup(string groupName, string entityId, string entityType) => call<string>(
        reply => backend.createGroup(groupName, entityId, entityType, reply),
        id =>
        {
            Log.Trace($"Group Created: {groupName} - {id}");
            EntityGroupPairs.Add((entityId, id));
            GroupNameById[id] = groupName;
        });
}
