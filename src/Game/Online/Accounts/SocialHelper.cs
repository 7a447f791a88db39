/*
 * Holds one SocialMedia component per kind and passes calls on to it. The service has to be set
 * before initialize, because creating SocialGoogle activates it immediately. For a kind that was
 * never created, questions answer false or null and logout does nothing, while login reports a
 * failure.
 */
namespace Fernhoof.Online;

/// <summary>All ways to sign in, by kind. This edition has one.</summary>
public class SocialHelper : MonoSingleton<SocialHelper>
{
    private readonly Dictionary<eSocialMedia, SocialMedia> m_medias = [];

    /// <summary>To be set before the start.</summary>
    public IGamesService service { get; set; } = null!;

    public virtual void initialize() => createMedia<SocialGoogle>(eSocialMedia.Google);

    public void createMedia<T>(eSocialMedia mediaType)
        where T : SocialMedia, new()
    {
        // Checked before anything is built, so a duplicate leaves no stray scene object and the
        // first medium stays in use.
        if (m_medias.ContainsKey(mediaType))
        {
            Logx.error("Duplicated SocialMedia {0}", mediaType);
            return;
        }

        var media = createMediaObject<T>();
        // Registered before it is initialized, so that getMedia already finds it while its own
        // initialize runs.
        m_medias.Add(mediaType, media);
        media.initialize();
    }

    public T createMediaObject<T>()
        where T : SocialMedia, new()
    {
        var owner = new SceneObject(typeof(T).Name);
        var media = owner.AddComponent<T>();
        owner.SetParent(Owner, keepWorld: false);
        return media;
    }

    /// <summary>
    /// Null for Guest and Apple unless someone calls createMedia for them, as initialize creates
    /// Google alone.
    /// </summary>
    public SocialMedia? getMedia(eSocialMedia mediaType) => m_medias.GetValueOrDefault(mediaType);

    public bool isLoggedIn(eSocialMedia mediaType) => getMedia(mediaType)?.isLoggedIn ?? false;

    public virtual void login(eSocialMedia mediaType, bool isDownloadProfile, Action<bool, string> callback)
    {
        if (getMedia(mediaType) is { } media)
        {
            media.login(isDownloadProfile, callback);
            return;
        }

        Logx.error("Failed find media {0}", mediaType);
        // Answers at once, within the call, so that a caller waiting for the callback is not left
        // hanging.
        callback(false, $"Failed find media {mediaType}");
    }

    public virtual void logout(eSocialMedia mediaType) => getMedia(mediaType)?.logout();

    public SocialUser? getUser(eSocialMedia mediaType) => getMedia(mediaType)?.m_user;

    /// <summary>
    /// Null means there is no such medium; empty text means the medium exists but holds no code.
    /// </summary>
    public string? getAuth(eSocialMedia mediaType) => getMedia(mediaType)?.getAuth();

    public bool isLoggedInGpgsGameCenter() => isLoggedIn(eSocialMedia.Google);

    public static eSocialMedia getGoogleOrAppleMediaType() => eSocialMedia.Google;

    public void showLeaderboardUI() => getMedia(eSocialMedia.Google)?.showLeaderboardUI();

    public void showAchievementsUI() => getMedia(eSocialMedia.Google)?.showAchievementsUI();
}
