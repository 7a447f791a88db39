/*
 * Request to log in to the leagues through a social medium; sucess stays false unless the handler
 * sets it.
 */
namespace Fernhoof;

public class C2S_LeagueLogin : C2S
{
    public eSocialMedia mediaType;
    public string auth = "";

    public C2S_LeagueLogin() => m_pid = (int)eProtocol.LeagueLogin;
}

public class S2C_LeagueLogin : S2C
{
    public bool sucess;
}
