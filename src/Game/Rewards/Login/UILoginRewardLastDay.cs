/*
 * Writes the effect text on the last login card from the item's equipment row, one line for each
 * of its first two status slots, with toPercent making the number and getEffect setting it into
 * the buff's sentence.
 */
using System.Globalization;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The great gift at the end of the week; gear tells what it does.</summary>
public class UILoginRewardLastDay : UILoginRewardDay
{
    public Label m_effect = null!;

    private static GameTableHelper tables => GameTableHelper.instance;

    protected override void setItemEffect(ItemRow item)
    {
        // Cleared first, so an item without an equipment row leaves no text behind.
        m_effect.Text = "";
        if (tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is not { } equip)
            return;

        // An upgrade row, when there is one, words the first value itself. Otherwise the plain
        // status does: 0.125 becomes 12.5.
        string first = tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable).findItemRow(item.parentsType, item.childType, item.grade, 1) is { } upgrade
            ? upgrade.itemEffectValueToString(0f)
            : toPercent(equip, 0);
        // A missing first effect gives the "no effect" text. A missing second leaves only a line
        // break, which Trim takes off.
        m_effect.Text = $"{getEffect(equip, 0, first) ?? StringHelper.get("common_no_effect")}\n{getEffect(equip, 1, toPercent(equip, 1))}".Trim();
    }

    private static string toPercent(ItemEquipRow equip, int index) =>
        (equip.statusValues.ElementAtOrDefault(index) * 100f).ToString("F1", CultureInfo.CurrentCulture);

    /// <summary>
    /// Null when the slot is absent or its type is not above zero.
    /// </summary>
    private static string? getEffect(ItemEquipRow equip, int index, string value) =>
        equip.statusTypes.ElementAtOrDefault(index) is > 0 and var type ? StringHelper.get(tables.getTable<BuffTable>(eTable.Buff).getNameId((eBuff)type), value) : null;
}
