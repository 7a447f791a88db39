/*
 * Hands the request's profileName to the league service helper as the player's avatar address,
 * then answers with a reply that carries no data.
 */
namespace Fernhoof.Online;

public class C2S_ChangeProfile : C2S
{
    public string profileName = "";

    public C2S_ChangeProfile() => m_pid = (int)eProtocol.ChangeProfile;
}

public class S2C_ChangeProfile : S2C;

public class ProtocolChangeProfile : GameProtocol<C2S_ChangeProfile, S2C_ChangeProfile>
{
    protected override S2C_ChangeProfile answer(C2S_ChangeProfile request)
    {
        PlayFabHelper.Instance.UpdatePlayFabAvatarUrl(request.profileName);
        return new S2C_ChangeProfile();
    }
}
