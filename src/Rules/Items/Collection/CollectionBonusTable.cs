namespace Fernhoof.Items;

/// <summary>A step of an item collection: the bonus once all its items have reached a level.</summary>
public class CollectionBonusRow : TableRow
{
    private readonly List<int> m_itemIds = [];

    public eCollectionCategory collectionCategory { get; private set; }
    public eItemGrade itemGrade { get; private set; }

    /// <summary>The item level that the bonus needs.</summary>
    public int needLevel { get; private set; }

    public int itemCategorySpriteId { get; private set; }

    /// <summary>An eBuff value.</summary>
    public int buffId { get; private set; }

    public float value { get; private set; }

    /// <summary>The next step of the collection; 0 at the last one.</summary>
    public int nextId { get; private set; }

    /// <summary>Up to three items.</summary>
    public IReadOnlyList<int> itemIds => m_itemIds;

    public IEnumerator<int> enumerator => m_itemIds.GetEnumerator();

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        collectionCategory = toEnum<eCollectionCategory>(cells, ref column);
        itemGrade = toEnum<eItemGrade>(cells, ref column);
        needLevel = toInt(cells, ref column);
        for (int i = 0; i < 3; i++)
        {
            int itemId = toInt(cells, ref column);
            if (itemId > 0)
                m_itemIds.Add(itemId);
        }

        itemCategorySpriteId = toInt(cells, ref column);
        buffId = toInt(cells, ref column);
        value = toFloat(cells, ref column);
        nextId = toInt(cells, ref column);
    }
}

/// <summary>
/// The steps of a collection stand together in the file, and neighbouring collections differ in grade: a new grade is
/// what begins a new collection.
/// </summary>
public class CollectionBonusTable : Table<CollectionBonusRow>
{
    private readonly Dictionary<int, CollectionBonusRow> m_firstRowByItem = [];
    private readonly List<CollectionBonusRow> m_firstItemGradeRows = [];

    public bool isCollectionItem(int itemId) => m_firstRowByItem.ContainsKey(itemId);

    /// <summary>Calls back with the collection of an item, or not at all.</summary>
    public void getItemInfo(int itemId, Action<eCollectionCategory, eItemGrade, int> callback)
    {
        if (m_firstRowByItem.TryGetValue(itemId, out CollectionBonusRow? row))
            callback(row.collectionCategory, row.itemGrade, row.id);
    }

    public CollectionBonusRow? findRow(eCollectionCategory collectionCategory, eItemGrade itemGrade, int needLevel)
    {
        CollectionBonusRow? row = rows.FirstOrDefault(row => row.collectionCategory == collectionCategory
            && row.itemGrade == itemGrade
            && row.needLevel == needLevel);
        if (Logx.isActive)
        {
            Logx.assert(row != null, "Failed findItemIds, collectionCategory {0}, itemGrade {1}, needLevel {2}",
                collectionCategory, itemGrade, needLevel);
        }

        return row;
    }

    /// <summary>The first step of a collection.</summary>
    public CollectionBonusRow? findRow(eCollectionCategory collectionCategory, eItemGrade itemGrade) =>
        rows.FirstOrDefault(row => row.collectionCategory == collectionCategory && row.itemGrade == itemGrade);

    public List<CollectionBonusRow> findFirstItemGradeRows(eCollectionCategory collectionCategory) =>
        [.. m_firstItemGradeRows.Where(row => row.collectionCategory == collectionCategory)];

    protected override void loadDone()
    {
        base.loadDone();

        eItemGrade grade = eItemGrade.Grade0;
        foreach (CollectionBonusRow row in rows)
        {
            if (row.itemGrade == grade)
                continue;

            grade = row.itemGrade;
            m_firstItemGradeRows.Add(row);
            foreach (int itemId in row.itemIds)
            {
                if (!m_firstRowByItem.TryAdd(itemId, row) && Logx.isActive)
                    Logx.error("Item {0} is in two collections, the first one counts", itemId);
            }
        }
    }
}
