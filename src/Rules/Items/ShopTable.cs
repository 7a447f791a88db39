namespace Fernhoof.Items;

/// <summary>An offer of the shop.</summary>
public class ShopRow : TableRow
{
    public eShopCategory category { get; private set; }
    public int itemId { get; private set; }

    /// <summary>One count, or the lowest and highest one.</summary>
    public IReadOnlyList<int> itemCounts { get; private set; } = [];

    public int salePercent { get; private set; }

    /// <summary>An eShopPrice value.</summary>
    public int priceType { get; private set; }

    public int priceValue { get; private set; }

    /// <summary>The item whose timer governs a free offer.</summary>
    public int makerId { get; private set; }

    /// <summary>Seconds between two free ones.</summary>
    public int coolTime { get; private set; }

    public int userLevel { get; private set; }
    public bool active { get; private set; }
    public int iconId { get; private set; }
    public int nameId { get; private set; }

    /// <summary>The race that opens the offer; 0: none.</summary>
    public int openRaceId { get; private set; }

    /// <summary>How many the player gets: drawn anew at every read when the offer has a range.</summary>
    public int itemCount => RandomSource.Current.Range(minItemCount, maxItemCount + 1);

    public int minItemCount => itemCounts.FirstOrDefault();
    public int maxItemCount => itemCounts.Count > 1 ? itemCounts[1] : minItemCount;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        category = toEnum<eShopCategory>(cells, ref column);
        itemId = toInt(cells, ref column);
        toString(cells, ref column, false); // a note
        itemCounts = toList<int>(cells, ',', ref column) ?? [];
        salePercent = toInt(cells, ref column);
        priceType = toInt(cells, ref column);
        priceValue = toInt(cells, ref column);
        makerId = toInt(cells, ref column);
        coolTime = toInt(cells, ref column);
        userLevel = toInt(cells, ref column);
        active = toBool(cells, ref column);
        iconId = toInt(cells, ref column);
        nameId = toInt(cells, ref column);
        openRaceId = toInt(cells, ref column);
    }
}

public class ShopTable : Table<ShopRow>
{
    private readonly Dictionary<eShopCategory, List<ShopRow>> m_shopItems = [];

    public IReadOnlyList<ShopRow> getShopList(eShopCategory category) => m_shopItems.GetValueOrDefault(category) ?? [];

    public ShopRow? findFirst(int itemId) => rows.FirstOrDefault(row => row.itemId == itemId);

    public ShopRow? findByRaceId(int raceId) => rows.FirstOrDefault(row => row.openRaceId == raceId);

    /// <summary>The horse offers that a race opens.</summary>
    public List<ShopRow> findAllExistRaceId() => [.. getShopList(eShopCategory.Horse).Where(row => row.openRaceId != 0)];

    protected override void loadDone()
    {
        base.loadDone();

        foreach (IGrouping<eShopCategory, ShopRow> category in rows.GroupBy(row => row.category))
            m_shopItems[category.Key] = [.. category];
    }
}
