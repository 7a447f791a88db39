/*
 * Debug request that starts daily rewards, daily missions and the quest reward box again in one
 * go. The answer carries no data, so the new state has to be asked for separately, as with
 * GetQuestStatus.
 */
using Fernhoof.Missions;

namespace Fernhoof.Rewards;

public class C2S_DebugResetQuest : C2S
{
    public C2S_DebugResetQuest() => m_pid = (int)eProtocol.DebugResetQuest;
}

public class S2C_DebugResetQuest : S2C;

public class ProtocolDebugResetQuest : GameProtocol<C2S_DebugResetQuest, S2C_DebugResetQuest>
{
    protected override S2C_DebugResetQuest answer(C2S_DebugResetQuest request)
    {
        var userDB = getDB<UserDB>(eDB.User);
        var missionDB = getDB<DailyMissionDB>(eDB.DailyMission);
        getDB<DailyRewardDB>(eDB.DailyReward).rewards.create();
        // Missions are made for the player's present level, and the box below for his current main
        // chapter.
        missionDB.missions.create(userDB.userLevel.level);
        missionDB.setLastDailyFreeRefreshCount();
        getDB<QuestDB>(eDB.Quest).rewardBox.create(userDB.missions.curMainChapter);
        return new S2C_DebugResetQuest();
    }
}
