/*
 * Asks for the user afresh on each call; without one, the name becomes the guest text and the
 * picture null.
 */
namespace Fernhoof;

/// <summary>The signed-in player, as screens show him.</summary>
public class GameSocialHelper : SocialHelper
{
    public static GameSocialHelper getInstance() => getInstance<GameSocialHelper>();

    public SocialUser? getUser() => getUser(getGoogleOrAppleMediaType());

    public string getUserName() => getUser()?.name ?? StringHelper.get("common_guest");

    public Sprite? getUserProfile() => getUser()?.profile;
}
