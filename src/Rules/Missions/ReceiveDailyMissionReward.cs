/*
 * Pays out a completed daily mission: its box experience goes to the quest reward box and its
 * bundle item to the player. All refusals come before the first change, so a refused request
 * leaves everything as it was. Afterwards the place is emptied and waits for its cool time.
 */
using Fernhoof.Items;

namespace Fernhoof.Missions;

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

public class ProtocolReceiveDailyMissionReward : GameProtocol<C2S_ReceiveDailyMissionReward, S2C_ReceiveDailyMissionReward>
{
    protected override S2C_ReceiveDailyMissionReward answer(C2S_ReceiveDailyMissionReward request)
    {
        var mission = getDB<DailyMissionDB>(eDB.DailyMission).missions.getMission(request.dailyMissionIndex);
        if (mission is null || !mission.isComplete())
            return refuse(eProtocolError.NotCompleteDailyMission);

        var row = getRow<DailyMissionRow>(eTable.DailyMissionTable, mission.rowId);
        var setting = getRow<MissionSettingRow>(eTable.MissionSettingTable, 1);
        // Row and reward must be looked up before the reset below, which overwrites the ids they
        // are found by.
        var reward = BundleRules.findFirst(mission.bundleId);
        if (row is null || setting is null || reward is null)
            return refuse(eProtocolError.FailedFindRow);

        var rewardBox = getDB<QuestDB>(eDB.Quest).rewardBox;
        rewardBox.curExp += row.boxExp;
        // The place stays in the list with zeros and a cool time, so other indexes do not shift;
        // checkCoolTime or a refresh request fills it later. The answer carries this emptied
        // state.
        mission.reset(0, 0, TimeHelper.getCoolTime(setting.dailyMissionGenerateTime), 0);
        return new S2C_ReceiveDailyMissionReward
        {
            dailyMission = mission,
            rewardBox = rewardBox,
            receiveItem = getDB<ItemDB>(eDB.Item).grant(reward.Value.row, reward.Value.count),
            receiveItemCount = reward.Value.count,
        };
    }
}
