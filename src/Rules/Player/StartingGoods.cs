/*
 * Collects what a new game starts with and hands it out in a second step. The constructor is
 * private, so an instance exists only after find has seen each row it needs. give then builds the
 * farm first, because worn equipment, the box house and the stable all look for it. Money and
 * equipment follow, then the boxes, and last the extra stable slots.
 */
using Fernhoof.Farm;
using Fernhoof.Items;

namespace Fernhoof.Player;

/// <summary>The farm, its buildings, tack, boxes and money of a new game.</summary>
public class StartingGoods
{
    private const int BoxHouseSlots = 6;

    private static readonly int[] s_buildingIds =
        [Define.HORSE_HOUSE_ITEM_ID, Define.TRAINING_ITEM_ID, Define.FOAL_HOUSE_ITEM_ID, Define.GROUND_ITEM_ID, Define.BOX_ITEM_ID];
    private static readonly int[] s_boxIds = [90001, 90002];

    private readonly GameSettingRow m_setting;
    private readonly List<ItemRow> m_equips;
    private readonly List<ItemRow> m_boxes;

    private StartingGoods(GameSettingRow setting, List<ItemRow> equips, List<ItemRow> boxes)
    {
        m_setting = setting;
        m_equips = equips;
        m_boxes = boxes;
    }

    private static GameTableHelper Tables => GameTableHelper.instance;

    /// <summary>None when a table lacks something of it.</summary>
    public static StartingGoods? find()
    {
        // findItems keeps the order of the ids, so give grants these items by rising type number.
        var equips = findItems([.. Tables.getTable<ItemEquipTable>(eTable.ItemEquip).findDefaultList()
            .Where(row => (eItem)row.parentsType is eItem.Equip or eItem.Npc)
            .OrderBy(row => row.parentsType)
            .Select(row => row.id)]);
        var boxes = findItems(s_boxIds);
        var setting = Tables.getRow<GameSettingRow>(eTable.GameSettingTable, 1);
        // The farm and building rows are only checked here, not kept, because buildFarm adds them
        // by id. It relies on this check where it takes its results as not null.
        bool isComplete = findItems([FarmDB.FirstFarmId, .. s_buildingIds]) is not null;
        return isComplete && setting is not null && equips is not null && boxes is not null
            ? new StartingGoods(setting, equips, boxes)
            : null;
    }

    public void give(FarmDB farmDB, ItemDB itemDB)
    {
        buildFarm(farmDB, itemDB);
        itemDB.addCurrency(eCurrency.Gold, m_setting.defaultGold);
        itemDB.addCurrency(eCurrency.Gem, m_setting.defaultCash);
        foreach (var row in m_equips)
        {
            var item = itemDB.grant(row, 1);
            // Equipment and the jockey are put to use on the farm at once; other Npc items are
            // only granted.
            if (row.parentsType == (int)eItem.Equip || row.childType == (int)eNpc.Jockey)
                farmDB.farms.setCurItem(item, farmDB.getFarmUuid());
        }

        fillBoxHouse(farmDB, itemDB);
        addStables(farmDB);
    }

    /// <summary>
    /// The farm comes first because each building is added under its uuid. Farm and buildings also
    /// go into the item database, since lists and income timers only know buildings found there.
    /// </summary>
    private static void buildFarm(FarmDB farmDB, ItemDB itemDB)
    {
        var farm = farmDB.farms.add(FarmDB.FirstFarmId)!;
        farm.isOwn = true;
        itemDB.addSafe(farm);
        foreach (int id in s_buildingIds)
        {
            var building = farmDB.farms.addBuildings(id, farm.uuid, 1)!;
            // The ground alone starts at level 0, the level that ProtocolLogin also assumes for a
            // farm without a ground.
            if (building.childType == (int)eFarmHouse.Ground)
            {
                building.level = 0;
                building.itemEvent = eItemEvent.UnLock;
            }

            itemDB.addSafe(building);
        }
    }

    /// <summary>The two boxes stand ready, in slots that stay theirs until they are opened.</summary>
    private void fillBoxHouse(FarmDB farmDB, ItemDB itemDB)
    {
        if (BoxRules.findBoxHouse(farmDB) is not { } house)
            return;

        // Adds only what is lacking: a house with 2 slots gets 4 more. The loop below takes one
        // slot for each box by index, so this must come first.
        house.addSlot(BoxHouseSlots - house.slot);
        for (int i = 0; i < m_boxes.Count; i++)
        {
            var box = itemDB.grant(m_boxes[i], 1);
            box.itemEvent = eItemEvent.OpenDone;
            // In the box house, horseUuid holds the uuid of a box and ties the slot to it.
            house.slotList[i].horseUuid = box.uuid;
            house.slotList[i].itemEvent = eItemEvent.Lock;
        }
    }

    private static void addStables(FarmDB farmDB)
    {
        var stable = farmDB.farms.findBuildingWithType((int)eFarmHouse.HorseHouse);
        int count = Tables.getTable<RoomSlotTable>(eTable.RoomSlotTable).findDefaultSlotCount((int)eFarmHouse.HorseHouse);
        // The stable only grows: with a default of 4 and 2 slots it gets 2 more, and with 4 or
        // more it stays as it is.
        if (stable is not null && count > stable.slot)
            stable.addSlot(count - stable.slot);
    }

    private static List<ItemRow>? findItems(int[] ids)
    {
        // Ids without a row drop out at OfType, so a shorter list means that something is missing,
        // and the whole set becomes null. An empty array of ids gives an empty list, not null.
        var rows = ids.Select(id => Tables.getRow<ItemRow>(eTable.Item, id)).OfType<ItemRow>().ToList();
        return rows.Count == ids.Length ? rows : null;
    }
}
