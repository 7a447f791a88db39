using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Items;

/// <summary>What an item does, in words.</summary>
public static class ItemEffect
{
    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>Feed and what helps foals have one effect, gear has a line for each. Others tell it in their description.</summary>
    public static string toText(ItemRow item) => (eItem)item.parentsType switch
    {
        eItem.Feed when tables.getRow<ItemConditionRow>(eTable.ItemCondition, item.id) is { } feed => toText(feed.effectType, feed.value),
        eItem.Growth when tables.getRow<ItemGrowthRow>(eTable.ItemGrowth, item.id) is { } growth => toText(growth.effectTypeId, growth.value),
        eItem.Equip when tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is { } equip => string.Join('\n', equip.statusTypes.Zip(equip.statusValues, static (type, value) =>
            type > 0 && tables.getTable<BuffTable>(eTable.Buff).getNameId((eBuff)type) is > 0 and var nameId ? StringHelper.get(nameId, (value * 100f).ToString("0.#", CultureInfo.CurrentCulture)) : "").Where(static text => text.Length > 0)),
        _ => StringHelper.get(item.descriptionId),
    };

    private static string toText(int buffId, object value) => tables.getRow<BuffRow>(eTable.Buff, buffId) is { } buff ? StringHelper.get(buff.nameId, value) : "";
}
