/*
 * Request without parameters for the league's open state, returned as an int, not a bool.
 */
namespace Fernhoof;

public class C2S_GetLeagueOpen : C2S
{
    public C2S_GetLeagueOpen() => m_pid = (int)eProtocol.GetLeagueOpen;
}

public class S2C_GetLeagueOpen : S2C
{
    public int open;
}
