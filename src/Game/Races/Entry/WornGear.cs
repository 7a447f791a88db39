using Fernhoof.Client;
using Fernhoof.Items;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Races;

/// <summary>What the equipment adds in a race, now or with one piece changed.</summary>
public static class WornGear
{
    extension(FarmHorseController farm)
    {
        /// <summary>
        /// The buffs of what is worn, with one item in the place of the worn one of its part. 0, or an item that is worn already:
        /// just what is worn.
        /// </summary>
        public Dictionary<eBuff, float>? getBuffList(
            int itemid, IReadOnlyList<int>? equipList, IReadOnlyList<LocalBaseItem>? localBaseItemList, eRaceMode mode)
        {
            List<int> worn = [.. localBaseItemList?.Select(item => item.id) ?? equipList ?? []];
            if (itemid == 0 || worn.Contains(itemid))
                return farm.requestGetCurItemBuff(mode);

            var candidate = findEquip(itemid);
            int place = worn.FindIndex(id => findEquip(id) is { } row
                && row.parentsType == candidate?.parentsType && row.childType == candidate.childType);
            if (place >= 0)
                worn[place] = itemid;

            LocalItemCollection? collection = server.requestGetItemCollection();
            var buffs = new Dictionary<eBuff, float>();
            foreach (int id in worn)
            {
                if (findEquip(id) is { } row)
                    addBuffs(buffs, row, collection);
            }

            return buffs;
        }

        /// <summary>As the server counts it; null when it refuses.</summary>
        public Dictionary<eBuff, float>? requestGetCurItemBuff(eRaceMode mode) =>
            ask<S2C_GetCurItemEffect>(new C2S_GetCurItemEffect { eMode = mode })?.buffDictionary;
    }

    extension(GameServer server)
    {
        public S2C_GetCurItem requestGetEquip(eRaceMode eMode) => server.request<S2C_GetCurItem>(new C2S_GetCurItem { eMode = eMode });
    }

    private static void addBuffs(Dictionary<eBuff, float> buffs, ItemEquipRow row, LocalItemCollection? collection)
    {
        var upgrades = GameTableHelper.instance.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable);
        var owned = ItemHelper.instance.getItem(row.id);
        float bonus = collection?.getStat((eItem)row.parentsType, row.childType) ?? 0f;
        for (int i = 0; i < row.statusTypes.Count; i++)
        {
            // The first effect of a piece grows with its level; horseshoes have none.
            bool isUpgraded = i == 0 && row.childType != (int)eEquip.Shoes;
            float value = isUpgraded
                ? upgrades.findItemRow(row.parentsType, row.childType, row.grade, owned?.level ?? 1)?.itemEffectValue ?? 0f
                : row.statusValues[i];
            var key = (eBuff)row.statusTypes[i];
            buffs[key] = buffs.GetValueOrDefault(key) + bonus + value;
        }
    }

    private static ItemEquipRow? findEquip(int id) => GameTableHelper.instance.getRow<ItemEquipRow>(eTable.ItemEquip, id);
}
