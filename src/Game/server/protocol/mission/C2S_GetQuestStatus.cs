/*
 * Fetches daily missions, daily rewards, the quest box and the reward cooldown in one exchange;
 * the request has no fields of its own.
 */
namespace Fernhoof;

public class C2S_GetQuestStatus : C2S
{
    public C2S_GetQuestStatus() => m_pid = (int)eProtocol.GetQuestStatus;
}

public class S2C_GetQuestStatus : S2C
{
    public LocalDailyMissions dailyMissions = null!;
    public LocalDailyRewards dailyRewards = null!;
    public LocalQuestRewardBox questRewardBox = null!;
    public long dailyRewardCoolTime;
}
