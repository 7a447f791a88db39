/*
 * Claims a sponsor reward by id; the item in the reply may be null, so check it.
 */
namespace Fernhoof;

public class C2S_ReceiveRaceSponsorReward : C2S
{
    public int sponsorRewardId;

    public C2S_ReceiveRaceSponsorReward() => m_pid = (int)eProtocol.ReceiveRaceSponsorReward;
}

public class S2C_ReceiveRaceSponsorReward : S2C
{
    public LocalBaseItem? item;
}
