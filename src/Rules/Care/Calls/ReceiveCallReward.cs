/*
 * Answers a call with a random item for the current horse's owner. The handler first needs a
 * current horse, then a row drawn from the CallItemReward table, and refuses if either is missing.
 * The item is put into ItemDB only after both checks, so a refusal leaves the stock as it was.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Care;

public class C2S_ReceiveCallReward : C2S
{
    public C2S_ReceiveCallReward() => m_pid = (int)eProtocol.ReceiveCallReward;
}

public class S2C_ReceiveCallReward : S2C
{
    public string horseUuid = "";
    public LocalBaseItem item = null!;
    public int addItemCount;
}

/// <summary>What the horse brings when it comes at a call.</summary>
public class ProtocolRecieveCallReward : GameProtocol<C2S_ReceiveCallReward, S2C_ReceiveCallReward>
{
    protected override S2C_ReceiveCallReward answer(C2S_ReceiveCallReward request)
    {
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);
        if (getTable<ItemRewardTable>(eTable.CallItemReward).getReward() is not { } reward)
            return refuse(eProtocolError.FailedFindRow);

        // addItemCount tells how many this reward brought, apart from the stack that add returns.
        return new S2C_ReceiveCallReward
        {
            horseUuid = horse.uuid,
            item = getDB<ItemDB>(eDB.Item).add((int)reward.itemType, reward.itemId, reward.itemCount, 0),
            addItemCount = reward.itemCount,
        };
    }
}
