using System.Collections;
using Engine.Rendering;

namespace Fernhoof.Online;

/// <summary>Players' pictures: a web address, or the name of one that comes with the game.</summary>
public partial class PlayFabHelper
{
    /// <summary>Stands for the picture of the player's own profile.</summary>
    private const string OwnPicture = "bot_leader_0";

    private const string DefaultPicture = "avatar_01";

    /// <summary>The player's picture, once it was needed.</summary>
    public Sprite? FacebookUserPictureSprite { get; private set; }

    public static bool isAvatarUrl(string avatarUrl) => avatarUrl.StartsWith('h');

    /// <summary>Changes the picture that other players see.</summary>
    public void UpdatePlayFabAvatarUrl(string url)
    {
        if (!IsLoggedOnPlayFab)
        {
            Log.Error("UpdatePlayFabAvatarUrl => Not logged on PlayFab!");
            return;
        }

        if (url == OwnPicture)
            url = findProfileUrl() is { Length: > 0 } profileUrl ? profileUrl : DefaultPicture;
        myAvatarUrl = url;
        FacebookUserPictureSprite = isAvatarUrl(url) ? null : findPicture(url);
        call(reply => backend.updateAvatar(url, reply));
    }

    /// <summary>Calls back at once or later, with null when there is none.</summary>
    public void getMyAvatar(Action<Sprite?> cb)
    {
        if (FacebookUserPictureSprite is not null)
            cb(FacebookUserPictureSprite);
        else
            getOtherAvatar(myAvatarUrl, sprite => cb(FacebookUserPictureSprite = sprite));
    }

    /// <inheritdoc cref="getMyAvatar"/>
    public void getOtherAvatar(string url, Action<Sprite?> cb)
    {
        if (isAvatarUrl(url))
            StartRoutine(GetTextureFromUrl(url, texture => cb(GraphicHelper.texture2DToSprite(texture))));
        else
            cb(findPicture(url));
    }

    /// <summary>Calls back with a black picture when there is none at the address.</summary>
    private static IEnumerator GetTextureFromUrl(string AvatarURL, Action<Texture> callback) =>
        GraphicHelper.coDownloadTexture(AvatarURL, (texture, error) =>
        {
            if (texture is null)
                Log.Trace($"Error downloading image: {error}");
            callback(texture ?? new Texture(1, 1, [0, 0, 0, 255]));
        });

    private static Sprite? findPicture(string name) => Sprites.Exists(name) ? Sprites.Find(name) : null;

    private static string findProfileUrl() =>
        SocialHelper.isNullInstance() ? "" : SocialHelper.instance.getMedia(eSocialMedia.Google)?.getProfileUrl() ?? "";
}
