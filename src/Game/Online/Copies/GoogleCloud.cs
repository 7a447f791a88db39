/*
 * Saves and loads the game through an ISavedGames store, with CloudDataParser turning the game
 * into bytes and back. Both first check isValid and finish in end, which notes the current time
 * under KnownKey. isFromElsewhere later compares that time with the one in the stored copy.
 */
using System.Globalization;
using Fernhoof.Services;

namespace Fernhoof.Online;

/// <summary>Copies kept by the games service that the player is signed in to.</summary>
public sealed class GoogleCloud(ISavedGames service) : SocialCloud
{
    /// <summary>The time of the newest copy that this farm has made or taken over.</summary>
    private const string KnownKey = "KnownCopy";

    public override bool isLoggedIn() => SocialHelper.instance.isLoggedIn(eSocialMedia.Google);

    public override void login(Action<bool, string> callback) =>
        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: true, callback);

    public override void save(Action<eResult> callback)
    {
        // The pattern matches anything but SUCCESS and names it, so the caller learns the exact
        // hindrance; INTERNET_REACHABLE here means that the internet can not be reached.
        if (isValid() is not eResult.SUCCESS and var hindrance)
        {
            callback(hindrance);
            return;
        }

        // The copy is stamped before the commit and the known time is taken after it. With a copy
        // at 1000 and a known time of 1005, it does not count as foreign; one stamped 2000 would.
        service.commit(m_filename, CloudDataParser.getCloudByteData(), new SavedGameInfo(getPlayedTime(), getNowSavedTimeString()),
            Answer.once<bool>(isStored => end(isStored, callback), silence: false));
    }

    public override void load(Action<eResult> callback)
    {
        if (isValid() is not eResult.SUCCESS and var hindrance)
        {
            callback(hindrance);
            return;
        }

        // A missing or unreadable copy arrives as null and is passed on as well; what
        // setCloudByteData returns decides the result.
        service.read(m_filename, Answer.once<byte[]?>(
            data => end(CloudDataParser.setCloudByteData(data), callback), silence: null));
    }

    public override void isFromElsewhere(Action<bool> callback) => service.open(m_filename, Answer.once<SavedGameInfo?>(
        info => callback(info is not null && info.PlayedTime > readKnownTime()), silence: null));

    public override void getSavedDataTime(Action<string?> callback)
    {
        if (isValid() == eResult.SUCCESS)
            service.open(m_filename, Answer.once<SavedGameInfo?>(info => callback(info?.Description), silence: null));
        else
            callback(null);
    }

    /// <summary>
    /// No stored time, or one that can't be parsed, gives 0, so on a fresh computer an existing
    /// copy counts as coming from elsewhere.
    /// </summary>
    private static long readKnownTime() =>
        long.TryParse(PreferenceStore.Current.GetString(KnownKey, ""), CultureInfo.InvariantCulture, out long time) ? time : 0;

    private static void end(bool isSuccess, Action<eResult> callback)
    {
        // A failure keeps the old time, so a newer copy that could not be loaded is still reported
        // as foreign.
        if (isSuccess)
            PreferenceStore.Current.SetString(KnownKey, getPlayedTime().ToString(CultureInfo.InvariantCulture));
        callback(isSuccess ? eResult.SUCCESS : eResult.FAIL);
    }
}
