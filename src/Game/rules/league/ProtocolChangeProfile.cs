/*
 * Passes the requested profile name to PlayFab as the avatar URL and returns an empty answer.
 */
namespace Fernhoof;

public class ProtocolChangeProfile : GameProtocol<C2S_ChangeProfile, S2C_ChangeProfile>
{
    protected override S2C_ChangeProfile answer(C2S_ChangeProfile request)
    {
        PlayFabHelper.Instance.UpdatePlayFabAvatarUrl(request.profileName);
        return new S2C_ChangeProfile();
    }
}
