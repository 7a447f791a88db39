namespace Fernhoof.Farm;

/// <summary>A building at one level. Price and player level are those of the step to the next level.</summary>
public class ItemBuildingRow : TableRow
{
    /// <summary>An eFarmHouse value.</summary>
    public int kind { get; private set; }

    public int level { get; private set; }

    /// <summary>An eBuff value.</summary>
    public int effTypeId { get; private set; }

    public eValueType valueType { get; private set; }

    /// <summary>Of the Ground the gold of one collection, of the others the share of time saved.</summary>
    public float value { get; private set; }

    public int playerLevel { get; private set; }
    public eCurrency upgradePriceType { get; private set; }
    public int upgradePrice { get; private set; }

    /// <summary>The model; of the Ground the farm scene.</summary>
    public int resourceId { get; private set; }

    public int nameId { get; private set; }
    public int spriteIconid { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        kind = toInt(cells, ref column);
        level = toInt(cells, ref column);
        effTypeId = toInt(cells, ref column);
        valueType = toEnum<eValueType>(cells, ref column);
        value = toFloat(cells, ref column);
        playerLevel = toInt(cells, ref column);
        upgradePriceType = toEnum<eCurrency>(cells, ref column);
        upgradePrice = toInt(cells, ref column);
        resourceId = toInt(cells, ref column);
        nameId = toInt(cells, ref column);
        spriteIconid = toInt(cells, ref column);
    }
}

public class ItemBuildingTable : Table<ItemBuildingRow>
{
    public ItemBuildingRow? findItemRow(int childType, int level) =>
        rows.FirstOrDefault(row => row.kind == childType && row.level == level);

    /// <summary>The upgrades that a player may buy from this level on, each as the building is before it.</summary>
    public List<ItemBuildingRow> findItemBuildings(int playerLevel) =>
        [.. rows.Where(row => row.playerLevel == playerLevel && findItemRow(row.kind, row.level + 1) is not null)];

    public ItemBuildingRow? findFirstItemBuildings(int level) => rows.FirstOrDefault(row => row.level == level);

    public ItemBuildingRow? findItemBoxRow(int id) => rows.FirstOrDefault(row => row.id == id);

    public int findMaxLevel(int childType) =>
        rows.Where(row => row.kind == childType).Select(row => row.level).DefaultIfEmpty().Max();

    /// <summary>The next level at which the building looks different; null when it never will.</summary>
    public ItemBuildingRow? findNextUpgradeBuildingResource(int childType, int level)
    {
        List<ItemBuildingRow> levels = [.. rows.Where(row => row.kind == childType)];
        int current = levels.FindIndex(row => row.level == level);
        return current < 0 ? null : levels.Skip(current).FirstOrDefault(row => row.resourceId != levels[current].resourceId);
    }
}
