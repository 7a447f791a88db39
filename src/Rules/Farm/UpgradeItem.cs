/*
 * Raises a building by the requested number of levels and charges the price in the row of its
 * current level. The building, its row, the funds, the amount and the highest level are checked
 * before anything changes, so a refusal leaves both building and currency as they were. A building
 * still at level 0 is also set to Opening and given an income timer.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

public class C2S_UpgradeItem : C2S
{
    public string buildingUuid = "";
    public int value;

    public C2S_UpgradeItem() => m_pid = (int)eProtocol.UpgradeItem;
}

public class S2C_UpgradeItem : S2C
{
    public string buildingUuid = "";
    public int value;
    public LocalBaseItem currencyItem = null!;
}

/// <summary>Builds a farm building up.</summary>
public class ProtocolUpgradeItem : GameProtocol<C2S_UpgradeItem, S2C_UpgradeItem>
{
    protected override S2C_UpgradeItem answer(C2S_UpgradeItem request)
    {
        if (getDB<FarmDB>(eDB.Farm).farms.findBuildingWithId(request.buildingUuid) is not { } building)
            return refuse(eProtocolError.NotEnoughItem);

        var table = getTable<ItemBuildingTable>(eTable.ItemBuildingTable);
        if (table.findItemRow(building.childType, building.level) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var itemDB = getDB<ItemDB>(eDB.Item);
        var shortage = itemDB.checkPrice(row.upgradePriceType, row.upgradePrice);
        if (shortage != eProtocolError.None)
            return refuse(shortage);
        if (request.value <= 0)
            return refuse(eProtocolError.InvalidRequest);
        // The sum is taken as long because an int sum could wrap: level 3 plus int.MaxValue would
        // turn negative and pass as below the maximum.
        if (building.level + (long)request.value > table.findMaxLevel(building.childType))
            return refuse(eProtocolError.MaxHorseSlot);

        // Has to run before the level is raised, since afterwards the level is above 0 and the
        // first step can't be recognised.
        if (building.level <= 0)
            startIncome(building);

        building.level += request.value;
        return new S2C_UpgradeItem
        {
            buildingUuid = building.uuid,
            value = request.value,
            currencyItem = itemDB.pay(row.upgradePriceType, row.upgradePrice),
        };
    }

    /// <summary>The ground earns from its first level on.</summary>
    private static void startIncome(LocalBuilding ground)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        ground.itemEvent = eItemEvent.Opening;
        // A timer that is already running is kept, so its remaining time does not start over.
        if (!coolTimeDB.existCoolTime(ground.uuid, (int)eItemEvent.Opening))
        {
            // Without the settings row the timer is added with 0 seconds.
            int second = getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.incomeTime ?? 0;
            coolTimeDB.addCoolTimeFromNow(ground.uuid, (int)eItemEvent.Opening, second);
        }
    }
}
