/*
 * Adds up the buffs of a list of items into one total per buff. For each item, sum reads its
 * ItemEquipRow and the collection's bonus for its kind, then adds each status entry; the first may
 * come from the upgrade table through findGrown instead of from the row. Items without a row add
 * nothing.
 */
namespace Fernhoof.Items;

/// <summary>What equipment does for a horse: its first bonus grows with its level, all grow with the collection.</summary>
public static class EquipEffects
{
    private static GameTableHelper Tables => GameTableHelper.instance;

    public static bool isShoesItem(int parentsType, int childType) =>
        parentsType == (int)eItem.Equip && childType == (int)eEquip.Shoes;

    public static Dictionary<eBuff, float> sum(List<LocalBaseItem> items, LocalItemCollection collection)
    {
        var effects = new Dictionary<eBuff, float>();
        foreach (var item in items)
        {
            if (Tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is not { } row)
                continue;

            float bonus = collection.getStat((eItem)item.parentsType, item.childType);
            for (int i = 0; i < row.statusTypes.Count; i++)
            {
                var buff = (eBuff)row.statusTypes[i];
                // With a bonus of 0.25, an upgrade effect of 0.5 gives 0.75 for the first entry,
                // and statusValues[0] is not read; a second entry of 0.25 gives 0.5.
                float amount = i == 0 && growsWithLevel(row) ? findGrown(item, row, bonus) : bonus + row.statusValues[i];
                effects[buff] = effects.GetValueOrDefault(buff) + amount;
            }
        }

        return effects;
    }

    /// <summary>
    /// Shoes and buffs keep the fixed value of their row.
    /// </summary>
    private static bool growsWithLevel(ItemEquipRow row) =>
        row.parentsType != (int)eItem.Buff && !isShoesItem(row.parentsType, row.childType);

    private static float findGrown(LocalBaseItem item, ItemEquipRow row, float bonus) =>
        Tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable).findItemRow(item.parentsType, item.childType, row.grade, item.level) is { } upgrade
            ? bonus + upgrade.itemEffectValue
            : 0f;
}
