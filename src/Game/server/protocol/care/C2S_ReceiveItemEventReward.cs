/*
 * Request for one reward row of a horse event; the reply pairs the condition and the item with the
 * amounts added, and rewardItem may be null while levelExp must be set.
 */
namespace Fernhoof;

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
    public LevelExp levelExp = null!;
    public float condition;
    public float addCondition;
    public long addExp;
    public int addItemCount;
}
