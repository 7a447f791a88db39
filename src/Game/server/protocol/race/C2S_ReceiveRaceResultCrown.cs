/*
 * Claims crowns for a ranking alone, with no race id; the reply returns the crown rewards, their
 * cooldown and the crowns added.
 */
namespace Fernhoof;

public class C2S_ReceiveRaceResultCrown : C2S
{
    public int ranking;

    public C2S_ReceiveRaceResultCrown() => m_pid = (int)eProtocol.ReceiveRaceResultCrown;
}

public class S2C_ReceiveRaceResultCrown : S2C
{
    public LocalCrownRewards crownRewards = null!;
    public long crownRewardCoolTime;
    public int addCrown;
}
