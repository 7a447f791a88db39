/*
 * Tells whether leagues are on at all: each request reads LeagueControl anew and passes on its o,
 * or is refused when the read fails or can't be understood.
 */
using Fernhoof.Online;

namespace Fernhoof.Leagues;

public class C2S_GetLeagueOpen : C2S
{
    public C2S_GetLeagueOpen() => m_pid = (int)eProtocol.GetLeagueOpen;
}

public class S2C_GetLeagueOpen : S2C
{
    public int open;
}

public class ProtocolGetLeagueOpen : GameServiceProtocol<C2S_GetLeagueOpen, S2C_GetLeagueOpen>
{
    protected override void answer(C2S_GetLeagueOpen request, Action<S2C_GetLeagueOpen> done) =>
        PlayFabHelper.Instance.GetGameTitleLeagueOpen(
            control => done(new S2C_GetLeagueOpen { open = control.o }),
            _ => done(refuse(eProtocolError.InvalidRequest)));
}
