/*
 * Request for the reward of one league in one currency; the reply gives an open number and an item
 * that must be set.
 */
namespace Fernhoof;

public class C2S_GetLeagueReward : C2S
{
    public eLeague leagueType;
    public eCurrency currency;

    public C2S_GetLeagueReward() => m_pid = (int)eProtocol.GetLeagueReward;
}

public class S2C_GetLeagueReward : S2C
{
    public int open;
    public LocalBaseItem currencyItem = null!;
}
