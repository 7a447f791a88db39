/*
 * Request to bet on a number in the league; the reply carries a betNumber as well.
 */
namespace Fernhoof;

public class C2S_BetLeague : C2S
{
    public int betNumber;

    public C2S_BetLeague() => m_pid = (int)eProtocol.BetLeague;
}

public class S2C_BetLeague : S2C
{
    public int betNumber;
}
