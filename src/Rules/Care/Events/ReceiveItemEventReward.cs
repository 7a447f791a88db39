/*
 * Pays the reward of a horse event to the current horse and the player's stock. The event's row,
 * found through getHorseEventTypeRow, decides both parts: an optional item from the table it
 * names, and a gain in condition or experience. The item is looked up before anything is changed,
 * so a refusal pays nothing.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Care;

public class C2S_ReceiveItemEventReward : C2S
{
    public eItemEvent horseEvent;
    public int eventItemRewardId;

    public C2S_ReceiveItemEventReward() => m_pid = (int)eProtocol.ReceiveItemEventReward;
}

public class S2C_ReceiveItemEventReward : S2C
{
    public string horseUuid = "";
    public LocalBaseItem? rewardItem;
    /// <summary>
    /// Set when the event pays experience.
    /// </summary>
    public LevelExp levelExp = null!;
    public float condition;
    public float addCondition;
    public long addExp;
    public int addItemCount;
}

/// <summary>Pays what a small event on the farm brings: an item, and condition or experience for the horse.</summary>
public class ProtocolReceiveItemEventReward : GameProtocol<C2S_ReceiveItemEventReward, S2C_ReceiveItemEventReward>
{
    protected override S2C_ReceiveItemEventReward answer(C2S_ReceiveItemEventReward request)
    {
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);
        if (GameTableHelper.instance.getHorseEventTypeRow(request.horseEvent) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var reward = row.itemRewardTableId > eTable.None ? findReward(row.itemRewardTableId, request.eventItemRewardId) : null;
        // A null reward is an error when the row names a table, but normal when it names none.
        if (row.itemRewardTableId > eTable.None && reward is null)
            return refuse(eProtocolError.FailedFindRow);

        var s2c = new S2C_ReceiveItemEventReward { horseUuid = horse.uuid };
        if (reward is not null)
        {
            s2c.rewardItem = getDB<ItemDB>(eDB.Item).add((int)reward.itemType, reward.itemId, reward.itemCount, 0);
            s2c.addItemCount = reward.itemCount;
        }

        switch (row.statusRewardType)
        {
            case eItemEventStatusReward.Condition:
                horse.condition += row.statusRewardValue;
                s2c.condition = horse.condition;
                // This is the table's value, while condition above is read back from the horse.
                s2c.addCondition = row.statusRewardValue;
                break;
            case eItemEventStatusReward.Exp:
                long need = getRow<HorseLevelRow>(eTable.HorseLevel, horse.levelExp.level)?.maxExp ?? 0;
                // The gain is a percentage of what the level needs: with maxExp 250 and a value of
                // 10 it is 25. Fractions are dropped, and a level without a row gives 0.
                s2c.addExp = need * row.statusRewardValue / 100;
                horse.addExp(s2c.addExp);
                s2c.levelExp = horse.levelExp;
                break;
        }

        return s2c;
    }

    /// <summary>
    /// A positive id picks that very row; zero or less lets the table draw one.
    /// </summary>
    private static ItemRewardRow? findReward(eTable table, int rowId) =>
        rowId > 0 ? getRow<ItemRewardRow>(table, rowId) : getTable<ItemRewardTable>(table).getReward();
}
