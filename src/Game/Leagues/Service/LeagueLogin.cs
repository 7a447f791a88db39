/*
 * Signs in by Google or, for any other media type, by LoginWithPlayFab, which takes no auth. Both
 * ways end in finish, which merges the schedules read so far into the saved leagues.
 */
using Fernhoof.Online;

namespace Fernhoof.Leagues;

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

/// <summary>Signs in to the league service, and takes its leagues into the save.</summary>
public class ProtocolLeagueLogin : GameServiceProtocol<C2S_LeagueLogin, S2C_LeagueLogin>
{
    protected override void answer(C2S_LeagueLogin request, Action<S2C_LeagueLogin> done)
    {
        if (request.mediaType == eSocialMedia.Google)
            PlayFabHelper.Instance.LoginWithGoogle(request.auth, finish);
        else
            PlayFabHelper.Instance.LoginWithPlayFab(finish);

        void finish(bool isLoggedIn)
        {
            if (Logx.isActive)
                Logx.trace("League Login  {0}", isLoggedIn);
            // Also done after a failed sign-in, with whatever the list holds then; only sucess
            // tells the caller the difference.
            LeagueRules.merge(PlayFabHelper.Instance.leagueList);
            done(new S2C_LeagueLogin { sucess = isLoggedIn });
        }
    }
}
