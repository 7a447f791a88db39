/*
 * Answers a claim on the daily track: it checks the cooldown, takes the current step and looks up
 * its row and bundle item. Then it moves the track on, adds experience to the quest reward box and
 * grants the item. The reply is built last and shows the state after the claim.
 */
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Rewards;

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

/// <summary>Pays the next step of the daily reward track.</summary>
public class ProtocolReceiveDailyReward : GameProtocol<C2S_ReceiveDailyReward, S2C_ReceiveDailyReward>
{
    protected override S2C_ReceiveDailyReward answer(C2S_ReceiveDailyReward request)
    {
        var rewards = getDB<DailyRewardDB>(eDB.DailyReward).rewards;
        if (TimeHelper.isCoolTime(rewards.coolTime))
            return refuse(eProtocolError.IsCoolTime);
        if (rewards.isAllReceived || rewards.getCurReward() is not { } reward)
            return refuse(eProtocolError.AlreadyAllReceivedDailyReward);

        var row = getRow<DailyRewardRow>(eTable.DailyRewardTable, reward.rowId);
        var item = BundleRules.findFirst(reward.bundleId);
        // Both lookups are settled before anything changes, so a missing row or item costs the
        // player no step.
        if (row is null || item is null)
            return refuse(eProtocolError.FailedFindRow);

        rewards.setNextIndex();
        var rewardBox = getDB<QuestDB>(eDB.Quest).rewardBox;
        // Each claim also fills the quest box: curExp 30 and boxExp 10 give 40.
        rewardBox.curExp += row.boxExp;
        return new S2C_ReceiveDailyReward
        {
            dailyRewards = rewards,
            rewardBox = rewardBox,
            dailyRewardCoolTime = getDB<CoolTimeDB>(eDB.CoolTime).getDailyRewardTick(),
            receiveItem = getDB<ItemDB>(eDB.Item).grant(item.Value.row, item.Value.count),
            receiveItemCount = item.Value.count,
        };
    }
}
