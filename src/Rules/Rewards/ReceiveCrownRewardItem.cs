/*
 * Answers a claim on the crown ladder with the item of the current step. The step comes from the
 * stored rewards, not from the request, which carries no choice. All refusals are made before the
 * index moves, so a refused claim leaves the ladder as it was.
 */
using Fernhoof.Items;

namespace Fernhoof.Rewards;

public class C2S_ReceiveCrownRewardItem : C2S
{
    public C2S_ReceiveCrownRewardItem() => m_pid = (int)eProtocol.ReceiveCrownRewardItem;
}

public class S2C_ReceiveCrownRewardItem : S2C
{
    public LocalCrownRewards crownRewards = null!;
    public LocalBaseItem receiveItem = null!;
    public int receiveItemCount;
    public int lastReceiveIndex;
}

/// <summary>Pays the next step of the crown ladder. Crowns are counted, not spent.</summary>
public class ProtocolReceiveCrownRewardItem : GameProtocol<C2S_ReceiveCrownRewardItem, S2C_ReceiveCrownRewardItem>
{
    protected override S2C_ReceiveCrownRewardItem answer(C2S_ReceiveCrownRewardItem request)
    {
        var rewards = getDB<CrownRewardDB>(eDB.CrownReward).rewards;
        if (rewards.isAllReceived || rewards.getCurCrownReward() is not { } reward)
            return refuse(eProtocolError.AlreadyAllReceivedCrownReward);
        if (!rewards.isEnableReceive())
            return refuse(eProtocolError.NotEnoughCrown);
        if (BundleRules.findFirst(reward.bundleId) is not { } item)
            return refuse(eProtocolError.FailedFindRow);

        // Must follow the read of the current reward and precede the reply, whose lastReceiveIndex
        // is the one after this claim.
        rewards.incLastReceiveIndex();
        return new S2C_ReceiveCrownRewardItem
        {
            crownRewards = rewards,
            receiveItem = getDB<ItemDB>(eDB.Item).grant(item.row, item.count),
            receiveItemCount = item.count,
            lastReceiveIndex = rewards.lastReceiveIndex,
        };
    }
}
