/*
 * Claims the daily reward without naming one; the reply returns the rewards, box, cooldown, and
 * the item with its count.
 */
namespace Fernhoof;

public class C2S_ReceiveDailyReward : C2S
{
    public C2S_ReceiveDailyReward() => m_pid = (int)eProtocol.ReceiveDailyReward;
}

public class S2C_ReceiveDailyReward : S2C
{
    public LocalDailyRewards dailyRewards = null!;
    public LocalQuestRewardBox rewardBox = null!;
    public long dailyRewardCoolTime;
    public LocalBaseItem receiveItem = null!;
    public int receiveItemCount;
}
