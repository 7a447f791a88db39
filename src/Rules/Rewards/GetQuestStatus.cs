/*
 * Gathers all that belongs to the daily quests into one answer: missions, daily rewards, the
 * reward box and the time of the next reward reset. Missions and rewards are first renewed where
 * their time has come, so asking can change saved state.
 */
using Fernhoof.Missions;

namespace Fernhoof.Rewards;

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

public class ProtocolGetQuestStatus : GameProtocol<C2S_GetQuestStatus, S2C_GetQuestStatus>
{
    protected override S2C_GetQuestStatus answer(C2S_GetQuestStatus request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        var missions = getDB<DailyMissionDB>(eDB.DailyMission).missions;
        var rewardDB = getDB<DailyRewardDB>(eDB.DailyReward);
        // The player's level is handed over for the missions, as when they are created.
        missions.checkCoolTime(getDB<UserDB>(eDB.User).userLevel.level);
        // Runs before the tick is read below, because a reset also moves the timer.
        rewardDB.checkRewards(coolTimeDB);
        return new S2C_GetQuestStatus
        {
            dailyMissions = missions,
            dailyRewards = rewardDB.rewards,
            questRewardBox = getDB<QuestDB>(eDB.Quest).rewardBox,
            dailyRewardCoolTime = coolTimeDB.getDailyRewardTick(),
        };
    }
}
