namespace Fernhoof;

/// <summary>Copies kept by the games service that the player is signed in to.</summary>
public sealed class GoogleCloud(ISavedGames service) : SocialCloud
{
    public override bool isLoggedIn() => SocialHelper.instance.isLoggedIn(eSocialMedia.Google);

    public override void login(Action<bool, string> callback) =>
        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: true, callback);

    public override void save(Action<eResult> callback)
    {
        if (isValid() is not eResult.SUCCESS and var hindrance)
        {
            callback(hindrance);
            return;
        }

        service.commit(m_filename, CloudDataParser.getCloudByteData(), new SavedGameInfo(getPlayedTime(), getNowSavedTimeString()),
            Answer.once<bool>(isStored => callback(isStored ? eResult.SUCCESS : eResult.FAIL), silence: false));
    }

    public override void load(Action<eResult> callback)
    {
        if (isValid() is not eResult.SUCCESS and var hindrance)
        {
            callback(hindrance);
            return;
        }

        service.read(m_filename, Answer.once<byte[]?>(
            data => callback(CloudDataParser.setCloudByteData(data) ? eResult.SUCCESS : eResult.FAIL), silence: null));
    }

    public override void getSavedDataTime(Action<string?> callback)
    {
        if (isValid() == eResult.SUCCESS)
            service.open(m_filename, Answer.once<SavedGameInfo?>(info => callback(info?.Description), silence: null));
        else
            callback(null);
    }
}
