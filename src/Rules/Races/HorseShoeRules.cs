using Fernhoof.Items;

namespace Fernhoof.Races;

public static class HorseShoeRules
{
    /// <summary>The shoes that every player has and that never wear out.</summary>
    public static ItemEquipRow? findDefault() =>
        GameTableHelper.instance.getTable<ItemEquipTable>(eTable.ItemEquip)?.findDefaultList()
            .Find(row => row.parentsType == (int)eItem.Equip && row.childType == (int)eEquip.Shoes);
}
