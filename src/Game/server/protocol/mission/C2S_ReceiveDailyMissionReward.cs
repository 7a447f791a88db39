/*
 * Claims the reward of the daily mission picked by index; the reply returns that mission, the
 * reward box, and the item with its count.
 */
namespace Fernhoof;

public class C2S_ReceiveDailyMissionReward : C2S
{
    public int dailyMissionIndex;

    public C2S_ReceiveDailyMissionReward() => m_pid = (int)eProtocol.ReceiveDailyMissionReward;
}

public class S2C_ReceiveDailyMissionReward : S2C
{
    public LocalDailyMission dailyMission = null!;
    public LocalQuestRewardBox rewardBox = null!;
    public LocalBaseItem receiveItem = null!;
    public int receiveItemCount;
}
