using System.Globalization;
using Fernhoof.Client;

namespace Fernhoof.Online;

/// <summary>Signs the player in, step by step, and brings his profile in line with the games service.</summary>
public partial class PlayFabHelper
{
    private const int LongestName = 25;
    private const int NameDigits = 4;
    private const int MostNames = 5;

    /// <summary>What the service can write in; it gets English for everything else.</summary>
    private static readonly HashSet<string> s_languages =
    [
        "af", "ar", "eu", "be", "bg", "ca", "zh", "cs", "da", "nl", "en", "et", "fo", "fi", "fr", "de", "el", "he", "hu", "is",
        "id", "it", "ja", "ko", "lv", "lt", "no", "pl", "pt", "ro", "ru", "sr", "sk", "sl", "es", "sv", "th", "tr", "uk", "vi",
    ];

    public bool IsLoggedOnPlayFab { get; private set; }
    public string PlayFabUserId { get; private set; } = "";

    /// <summary>The id of the player's account, where the service asks for its entity.</summary>
    public string myEntityID { get; private set; } = "";

    public string myEntityType { get; private set; } = "";

    /// <summary>The player's display name, wherever he signed in.</summary>
    public string FacebookUserName { get; private set; } = "";

    public string myAvatarUrl { get; private set; } = "";

    /// <summary>A country's two letters.</summary>
    public string myLocation { get; private set; } = "";

    public List<string> myLocations { get; private set; } = [];

    /// <summary>Whole hours from the service's clock to the player's.</summary>
    public int myLocationAddTime { get; private set; }

    private static GamesPlayer? player => SocialHelper.isNullInstance() ? null : SocialHelper.instance.service.player;

    /// <summary>Signs in, and reads what the leagues need. Answers once.</summary>
    public void LoginWithGoogle(string AuthCode, Action<bool> cb) => call<LeagueAccount>(
        reply => backend.login(PlayFabTitleId, AuthCode, reply),
        account =>
        {
            FacebookUserName = player?.Name ?? "";
            PlayFabLoginSuccess(account, cb);
        },
        error =>
        {
            if (Logx.isActive)
                Logx.trace("Fail PlayFab LoginWithGoogle {0}", error.message);
            cb(false);
        });

    /// <summary>The service knows no guests.</summary>
    public void LoginWithPlayFab(Action<bool> cb) => cb(false);

    public void PlayFabLoginSuccess(LeagueAccount account, Action<bool> cb)
    {
        Log.Trace("Signed in to the league service.");
        IsLoggedOnPlayFab = true;
        PlayFabUserId = account.PlayFabId;
        (myEntityID, myEntityType) = (account.EntityId, account.EntityType);
        CreatePlayerAndUpdateDisplayName(PlayFabUserId, cb);
    }

    public void CreatePlayerAndUpdateDisplayName(string playFabId, Action<bool> cb) => call<AccountProfile>(
        reply => backend.getPlayerProfile(playFabId, reply),
        profile =>
        {
            if (profile.BannedUntil is not null)
            {
                cb(false);
                return;
            }

            takeOver(profile);

            signedIn(this, () => GetRewardItem(cb));
            Log.Trace($"The player's profile Created date is: {profile.Created:s}");
        },
        _ => cb(false));

    /// <summary>The player's local time for a time of the service.</summary>
    public DateTime convertTimeForMurvex(long lTime) =>
        DateTime.SpecifyKind(FromUnixTime(lTime).AddHours(myLocationAddTime), DateTimeKind.Local);

    public static DateTime FromUnixTime(long unixTimeMillis) => DateTime.UnixEpoch.AddMilliseconds(unixTimeMillis);

    /// <summary>Changes the name that other players see. One that is taken gets a number.</summary>
    public void UpdatePlayFabDisplayUserName(string nickName) => updateName(nickName, nickName, MostNames);

    /// <summary>The player goes by this name from now on, here and on the boards.</summary>
    public void setPlayerName(string name)
    {
        PreferenceStore.Current.SetString(PlayerPrefsKey.PlayerName, name);
        PreferenceStore.Current.Flush();
        FacebookUserName = name;
        if (IsLoggedOnPlayFab)
            UpdatePlayFabDisplayUserName(name);
        // The games service knows it from the next sign-in on.
        if (SocialHelper.instance.isLoggedInGpgsGameCenter())
            SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: false, static (_, _) => GameMsgHelper.post(new RefreshUserNameMsg()));
        GameMsgHelper.post(new RefreshUserNameMsg());
    }

    /// <summary>Who has no name of his own goes by one of the game's: it follows the language, here and on the boards.</summary>
    public void translate(Func<string, string> translate)
    {
        string name = translate(FacebookUserName);
        if (name == FacebookUserName)
            return;

        FacebookUserName = name;
        if (IsLoggedOnPlayFab)
            UpdatePlayFabDisplayUserName(name);
    }

    /// <summary>Lets the service write to the player in his language.</summary>
    public void SetProfileLanguage() => call(
        reply => backend.setProfileLanguage(myEntityID, myEntityType, GetLocalCode(), reply),
        () => Log.Trace("The language on the entity's profile has been updated."));

    /// <summary>Two letters for the player's language; null asks the device.</summary>
    public static string GetLocalCode(CultureInfo? culture = null)
    {
        culture ??= CultureInfo.CurrentUICulture;
        string code = culture.TwoLetterISOLanguageName switch
        {
            "nb" or "nn" => "no",
            "hr" or "bs" => "sr",

            // It has no texts for one of the two scripts alone.
            "zh" when culture.Name != "zh" => "en",
            var letters => letters,
        };
        return s_languages.Contains(code) ? code : "en";
    }

    private void takeOver(AccountProfile profile)
    {
        myLocations = profile.Locations;
        myLocation = profile.Locations.FirstOrDefault("");
        myLocationAddTime = (int)TimeZoneInfo.Local.GetUtcOffset(Clock.Current.Now).TotalHours;
        myAvatarUrl = profile.AvatarUrl;
        FacebookUserPictureSprite = null;

        if (FacebookUserName.Length == 0)
            FacebookUserName = profile.DisplayName;
        else if (profile.DisplayName != FacebookUserName)
            UpdatePlayFabDisplayUserName(FacebookUserName);

        // A picture that the player chose in the game stays.
        string imageUrl = player?.ImageUrl ?? "";
        if (myAvatarUrl.Length == 0)
            UpdatePlayFabAvatarUrl(OwnPicture);
        else if (isAvatarUrl(myAvatarUrl) && imageUrl.Length > 0 && imageUrl != myAvatarUrl)
            UpdatePlayFabAvatarUrl(imageUrl);

        RegisterForPush();
        SetProfileLanguage();
    }

    private void updateName(string wanted, string name, int triesLeft)
    {
        if (!IsLoggedOnPlayFab)
        {
            Log.Error("UpdatePlayFabDisplayUserName => Not logged on PlayFab!");
            return;
        }

        call<string>(reply => backend.updateDisplayName(cut(name, LongestName), reply), taken => FacebookUserName = taken, error =>
        {
            if (error.code != ePlayFabError.NameNotAvailable || triesLeft <= 1)
                return;

            string number = RandomSource.Current.Range(1, 10000).ToString("D4", CultureInfo.InvariantCulture);
            updateName(wanted, cut(wanted, LongestName - NameDigits) + number, triesLeft - 1);
        });
    }

    /// <summary>Counts characters as the name's input does, so that no name typed there is too long for the service.</summary>
    private static string cut(string name, int length) =>
        new StringInfo(name) is var text && text.LengthInTextElements > length ? text.SubstringByTextElements(0, length) : name;
}
