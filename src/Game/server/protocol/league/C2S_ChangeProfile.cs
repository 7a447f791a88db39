/*
 * Request to change the profile, sent as a name; the reply adds no fields of its own.
 */
namespace Fernhoof;

public class C2S_ChangeProfile : C2S
{
    public string profileName = "";

    public C2S_ChangeProfile() => m_pid = (int)eProtocol.ChangeProfile;
}

public class S2C_ChangeProfile : S2C;
