/*
 * Pays out the income of the farm's ground building. The handler refuses while the ground's
 * Opening timer runs, then computes the gold from the player's level and the ground's type and
 * level, and adds it to the player's currency.
 */
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Farm;

public class C2S_CollectIncome : C2S
{
    public C2S_CollectIncome() => m_pid = (int)eProtocol.CollectIncome;
}

public class S2C_CollectIncome : S2C
{
    public LocalBaseItem gold = null!;
    public long coolTime;
    public LocalBuilding? building;
}

/// <summary>Takes the gold that the farm has earned.</summary>
public class ProtocolCollectIncome : GameProtocol<C2S_CollectIncome, S2C_CollectIncome>
{
    protected override S2C_CollectIncome answer(C2S_CollectIncome request)
    {
        if (getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground) is not { } ground)
            return refuse(eProtocolError.FailedFindBuilding);
        if (getDB<CoolTimeDB>(eDB.CoolTime).isCoolTime(ground.uuid, (int)eItemEvent.Opening))
            return refuse(eProtocolError.IsCoolTime);

        // Puts the ground back into Opening. ProtocolGetFarmListNew gives a ground in this state a
        // new timer if it has none.
        ground.itemEvent = eItemEvent.Opening;
        int income = IncomeRules.calcIncome(getDB<UserDB>(eDB.User).userLevel.level, ground.childType, ground.level);
        return new S2C_CollectIncome { gold = getDB<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, income), building = ground };
    }
}
