/*
 * Shows its mark when at least one of the player's items of the chosen kinds can reach the next
 * level. refresh asks isUpgradable for gear and jockeys separately, since they have different
 * parent types. The jockeys are not asked for when the gear already suffices.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Gear or a jockey has gathered enough for the next level.</summary>
public class UIItemUpgradeNotification : UIGameNotification
{
    public List<eEquip> m_equipTypes = [];
    public eNpc m_npcType;

    public override void refresh()
    {
        base.refresh();
        setActive(isUpgradable(eItem.Equip, m_equipTypes.Select(static type => (int)type))
            || (m_npcType != eNpc.None && isUpgradable(eItem.Npc, [(int)m_npcType])));
    }

    private static bool isUpgradable(eItem parentType, IEnumerable<int> childTypes)
    {
        HashSet<int> kinds = [.. childTypes];
        // With no kinds chosen, no request is made. A failed answer counts as nothing to upgrade.
        if (kinds.Count == 0 || GameServer.getInstance().request<S2C_GetItemList>(new C2S_GetItemList { parentsId = (int)parentType }) is not { isSuccess: true } s2c)
            return false;

        var upgrades = GameTableHelper.instance.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable);
        // One fitting item is enough. Its row supplies the grade, which together with the level
        // finds the copies needed: 5 of 5 count, 4 of 5 do not.
        return s2c.items.Exists(item => kinds.Contains(item.childType)
            && item.level < upgrades.MaxLevel
            && GameTableHelper.instance.getRow<ItemRow>(eTable.Item, item.id) is { } row
            && upgrades.findItemRow((int)parentType, item.childType, (int)row.grade, item.level) is { } upgrade
            && item.count >= upgrade.needExp);
    }
}
