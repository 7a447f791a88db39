/*
 * Keeps the best level seen for each item of one group and compares these with needItemLevel.
 * LocalItemCollection fills the list when it makes the group, raises levels through addItem, and
 * after each payout moves needItemLevel on or sets isAllReceived.
 */
namespace Fernhoof.Items;

/// <summary>Progress in one group of collectible items: those of one category and grade.</summary>
public class LocalItemCollectionGrade
{
    public enum eStatus
    {
        Satisfied = 0,
        NotSatisfied = 1,
        NotExist = 2,
    }

    public class Item
    {
        public int id;

        /// <summary>The highest level ever seen; 0 for an item that is still missing.</summary>
        public int level;
    }

    [Serialized] private eCollectionCategory m_collectionCategory;
    [Serialized] private eItemGrade m_itemGrade;
    [Serialized] private List<Item> m_items = [];
    [Serialized] private int m_needItemLevel;
    [Serialized] private bool m_isAllReceived;

    public eCollectionCategory collectionCategory { get => m_collectionCategory; set => m_collectionCategory = value; }
    public eItemGrade itemGrade { get => m_itemGrade; set => m_itemGrade = value; }
    public List<Item> items { get => m_items; set => m_items = value; }

    /// <summary>The level that every item must reach for the next bonus.</summary>
    public int needItemLevel { get => m_needItemLevel; set => m_needItemLevel = value; }
    public bool isAllReceived { get => m_isAllReceived; set => m_isAllReceived = value; }

    /// <summary>
    /// Levels only go up here: an item known at 5 and reported at 2 stays at 5.
    /// </summary>
    public void addItem(int itemId, int itemLevel)
    {
        Item? item = findItem(itemId);
        if (item == null)
            m_items.Add(new Item { id = itemId, level = itemLevel });
        else
            item.level = Math.Max(item.level, itemLevel);
    }

    public Item? findItem(int itemId) => m_items.Find(item => item.id == itemId);

    /// <summary>
    /// With a needed level of 3, levels of 3, 4 and 0 are not enough: one missing item holds back
    /// the whole group.
    /// </summary>
    public bool isEnableReceive() => !m_isAllReceived && m_items.TrueForAll(item => item.level >= m_needItemLevel);

    public eStatus getStatus(int itemId)
    {
        if (m_isAllReceived)
            return eStatus.Satisfied;
        // Level 0 covers an id outside the group as well as a missing item, since getLevel turns
        // both into 0.
        int level = getLevel(itemId);
        if (level == 0)
            return eStatus.NotExist;
        return level < m_needItemLevel ? eStatus.NotSatisfied : eStatus.Satisfied;
    }

    public int getLevel(int itemId) => findItem(itemId)?.level ?? 0;
}
