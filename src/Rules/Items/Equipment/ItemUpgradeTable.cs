using System.Globalization;

namespace Fernhoof.Items;

/// <summary>An upgrade step of gear or jockeys.</summary>
public class ItemUpgradeRow : TableRow
{
    /// <summary>An eItem value.</summary>
    public int itemType { get; private set; }

    /// <summary>Child types that the step is for.</summary>
    public IReadOnlyList<int> itemKind { get; private set; } = [];

    public int itemGrade { get; private set; }
    public int itemLevel { get; private set; }

    /// <summary>Copies of the item that the step uses up.</summary>
    public int needExp { get; private set; }

    public eCurrency upgradeCurrencyType { get; private set; }
    public int upgradePrice { get; private set; }

    /// <summary>Effect of the item at this level, as a fraction.</summary>
    public float itemEffectValue { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        itemType = toInt(cells, ref column);
        itemKind = toList<int>(cells, ',', ref column) ?? [];
        itemGrade = toInt(cells, ref column);
        itemLevel = toInt(cells, ref column);
        needExp = toInt(cells, ref column);
        upgradeCurrencyType = toEnum<eCurrency>(cells, ref column);
        upgradePrice = toInt(cells, ref column);
        itemEffectValue = toFloat(cells, ref column);
    }

    /// <summary>The effect in percent with the collection's bonus, for the screen.</summary>
    public string itemEffectValueToString(float itemCollectionBonus) =>
        string.Format(CultureInfo.CurrentCulture, "{0:0.0}", (itemEffectValue + itemCollectionBonus) * 100);
}

public class ItemUpgradeTable : Table<ItemUpgradeRow>
{
    /// <summary>The last level of the first group of the file; all groups have as many.</summary>
    public int MaxLevel { get; private set; }

    /// <summary>Gear or a jockey that no copies make better any more.</summary>
    public bool isAtTop(LocalBaseItem? item) => item is { parentsType: (int)eItem.Equip or (int)eItem.Npc } && item.level >= MaxLevel;

    /// <summary>A step made for the child type goes before one that is not.</summary>
    public ItemUpgradeRow? findItemRow(int parentType, int childType, int grade, int level)
    {
        ItemUpgradeRow? other = null;
        foreach (ItemUpgradeRow row in rows)
        {
            if (row.itemType != parentType || row.itemGrade != grade || row.itemLevel != level)
                continue;

            if (row.itemKind.Contains(childType))
                return row;

            other ??= row;
        }

        return other;
    }

    protected override void loadDone()
    {
        base.loadDone();

        foreach (ItemUpgradeRow row in rows)
        {
            if (row.itemLevel <= MaxLevel)
                break;

            MaxLevel = row.itemLevel;
        }
    }
}
