/*
 * Handles an upgrade request in two halves. First come the checks: the item is held, a step exists
 * for its level, the copies suffice and the price can be paid. Only then do level, copies,
 * collection and currency change, so each refusal comes before these changes.
 */
namespace Fernhoof.Items;

public class C2S_UpgradeEquipItem : C2S
{
    /// <summary>
    /// Compared with the ids of held items.
    /// </summary>
    public int shopRowId;

    public C2S_UpgradeEquipItem() => m_pid = (int)eProtocol.UpgradeEquipItem;
}

public class S2C_UpgradeEquipItem : S2C
{
    public LocalBaseItem? costItem;
    public int rowId;
    public int level;
    public long count;
}

/// <summary>Melts collected copies of a piece of equipment into its next level.</summary>
public class ProtocolUpgradeEquipItem : GameProtocol<C2S_UpgradeEquipItem, S2C_UpgradeEquipItem>
{
    protected override S2C_UpgradeEquipItem answer(C2S_UpgradeEquipItem request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (itemDB.findById(request.shopRowId) is not { } item)
            return refuse(eProtocolError.FailedFindHorse);

        var upgrades = getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable);
        // The row of the present level holds the cost: an item at 3 pays by the row of level 3 to
        // reach 4. Null stands for the top level, a missing equipment row or a missing step.
        var upgrade = !upgrades.isAtTop(item) && getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is { } row
            ? upgrades.findItemRow(item.parentsType, item.childType, row.grade, item.level)
            : null;
        if (upgrade is null)
            return refuse(eProtocolError.FailedFindRow);
        if (!item.enough(upgrade.needExp))
            return refuse(eProtocolError.NotEnoughItem);

        // Any currency but gold and gems skips the price check and the payment, and costItem is
        // then null.
        bool isFree = upgrade.upgradeCurrencyType is not (eCurrency.Gold or eCurrency.Gem);
        var shortage = isFree ? eProtocolError.None : itemDB.checkPrice(upgrade.upgradeCurrencyType, upgrade.upgradePrice);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        item.level++;
        item.use(upgrade.needExp);
        // Comes after the level has risen, so that the collection notes the new one.
        itemDB.addCollectionItem(item.id, item.level, getTable<CollectionBonusTable>(eTable.CollectionBonus));

        return new S2C_UpgradeEquipItem
        {
            costItem = isFree ? null : itemDB.pay(upgrade.upgradeCurrencyType, upgrade.upgradePrice),
            rowId = item.id,
            level = item.level,
            count = item.count,
        };
    }
}
