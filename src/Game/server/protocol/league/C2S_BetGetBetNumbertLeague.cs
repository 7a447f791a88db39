/*
 * Request and reply that each carry one betNumber; the odd spelling matches the eProtocol id, not
 * the handler.
 */
namespace Fernhoof;

public class C2S_BetGetBetNumbertLeague : C2S
{
    public int betNumber;

    public C2S_BetGetBetNumbertLeague() => m_pid = (int)eProtocol.BetGetBetNumbertLeague;
}

public class S2C_BetGetBetNumbertLeague : S2C
{
    public int betNumber;
}
