/*
 * Adds two requests to the game server: one passes on the login reward status as it comes, the
 * other fetches the quest status and works out from it whether something can be taken. That check
 * goes through daily rewards, daily missions and the chest, and stops at the first that is ready.
 */
using Fernhoof.Client;
using Fernhoof.Missions;

namespace Fernhoof.Rewards;

/// <summary>Gifts and quests that wait for the player.</summary>
public static class RewardSteps
{
    extension(GameServer server)
    {
        public void requestGetLoginRewardStatus(Action<S2C_GetLoginRewardStatus>? callback) =>
            server.requestCallback(new C2S_GetLoginRewardStatus(), callback);

        /// <summary>Tells, beside the answer, whether any quest reward can be taken now.</summary>
        public void checkExistQuestReward(Action<S2C_GetQuestStatus, bool>? callback) =>
            server.requestCallback<S2C_GetQuestStatus>(new C2S_GetQuestStatus(), s2c => callback?.Invoke(s2c, existQuestReward(s2c)));
    }

    private static bool existQuestReward(S2C_GetQuestStatus s2c)
    {
        if (s2c.dailyRewards.getCurReward() is not null && !TimeHelper.isCoolTime(s2c.dailyRewards.coolTime))
            return true;
        if (s2c.dailyMissions.checkAnyMissionPossibleComplete())
            return true;

        // The bound is inclusive: with needBoxExp at 100, curExp 99 gives false and 100 gives
        // true. Without a table row the chest counts as not ready.
        var row = GameTableHelper.instance.getRow<MissionBoxRow>(eTable.MissionBoxTable, s2c.questRewardBox.rowId);
        return row is not null && s2c.questRewardBox.curExp >= row.needBoxExp;
    }
}
