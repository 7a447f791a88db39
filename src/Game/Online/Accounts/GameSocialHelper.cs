using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Online;

/// <summary>The signed-in player, as screens show him.</summary>
public class GameSocialHelper : SocialHelper
{
    public static GameSocialHelper getInstance() => getInstance<GameSocialHelper>();

    /// <summary>The player is a guest from now on, on every screen.</summary>
    public override void logout(eSocialMedia mediaType)
    {
        base.logout(mediaType);
        PlayFabHelper.Instance.LogOutPlayFab();
        GameMsgHelper.post(new RefreshUserNameMsg());
    }

    public SocialUser? getUser() => getUser(getGoogleOrAppleMediaType());

    public string getUserName() => getUser()?.name ?? StringHelper.get("common_guest");

    public Sprite? getUserProfile() => getUser()?.profile;

    /// <summary>Shows the player's picture; without one the image stays as it is.</summary>
    public void setUserProfile(Image? image)
    {
        if (image is not null && getUserProfile() is { } profile)
            image.Sprite = profile;
    }
}
