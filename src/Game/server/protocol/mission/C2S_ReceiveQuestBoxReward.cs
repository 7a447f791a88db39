/*
 * Claims the quest box with a request that sets only its protocol id; the reply returns the box
 * state and an item.
 */
namespace Fernhoof;

public class C2S_ReceiveQuestBoxReward : C2S
{
    public C2S_ReceiveQuestBoxReward() => m_pid = (int)eProtocol.ReceiveQuestBoxReward;
}

public class S2C_ReceiveQuestBoxReward : S2C
{
    public LocalQuestRewardBox questRewardBox = null!;
    public LocalBaseItem box = null!;
}
