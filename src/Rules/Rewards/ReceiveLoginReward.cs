/*
 * Pays the login reward that the client names by row id. The id is searched in the player's
 * current cycle, then leads to the table row and from there to the item. Once all are found, the
 * entry becomes Complete and the item is granted; LocalLoginRewards starts a new cycle on a later
 * day when all entries are Complete.
 */
using Fernhoof.Items;

namespace Fernhoof.Rewards;

public class C2S_ReceiveLoginReward : C2S
{
    public int loginRewardRowId;

    public C2S_ReceiveLoginReward() => m_pid = (int)eProtocol.ReceiveLoginReward;
}

public class S2C_ReceiveLoginReward : S2C
{
    public int loginRewardRowId;
    public LocalLoginRewards loginRewards = null!;
    public LocalBaseItem receiveItem = null!;
    public int receiveItemCount;
    public bool isNew;
}

public class ProtocolReceiveLoginReward : GameProtocol<C2S_ReceiveLoginReward, S2C_ReceiveLoginReward>
{
    protected override S2C_ReceiveLoginReward answer(C2S_ReceiveLoginReward request)
    {
        var loginRewards = getDB<DailyRewardDB>(eDB.DailyReward).loginRewards;
        if (loginRewards.find(request.loginRewardRowId) is not { } reward)
            return refuse(eProtocolError.InvalidLoginRewardRowId);

        var row = getRow<LoginRewardRow>(eTable.LoginReward, reward.loginRewardRowId);
        if (row is null || getRow<ItemRow>(eTable.Item, row.rewardId) is not { } itemRow)
            return refuse(eProtocolError.FailedFindRow);

        var itemDB = getDB<ItemDB>(eDB.Item);
        // Has to be asked before the grant, since afterwards the item would be found even if it is
        // the player's first.
        bool isNew = itemDB.findById(itemRow.id) is null;
        reward.receiveStatus = eReceiveStatus.Complete;
        return new S2C_ReceiveLoginReward
        {
            loginRewardRowId = reward.loginRewardRowId,
            loginRewards = loginRewards,
            receiveItem = itemDB.grant(itemRow, row.rewardCount),
            receiveItemCount = row.rewardCount,
            isNew = isNew,
        };
    }
}
