/*
 * Finds, adds and spends LocalBaseItem records. The add and use methods differ in how they pick
 * the record, and most then share addTo or useFrom. A new record goes through add(LocalBaseItem),
 * which also reports it to the collection; a later rise in level is reported through
 * addCollectionItem. checkValid fills the collection once from items that were held before it was
 * kept.
 */
namespace Fernhoof.Items;

/// <summary>
/// All possessions in the order in which they came, and the equipment collection that they feed. Searches take the
/// first match; spending answers the item record, or null when too little is held.
/// </summary>
public class ItemDB : LocalDB
{
    [Serialized] private List<LocalBaseItem> m_items = [];
    [Serialized] private LocalItemCollection m_itemCollection = new();

    // Saved games from before there were collections lack this field and so keep true: see checkValid.
    [Serialized] private bool m_isNeedCheckItemToCollection = true;

    public List<LocalBaseItem> items => m_items;
    public LocalItemCollection itemCollection => m_itemCollection;

    public override void initialize(string _name)
    {
        base.initialize(_name);
        // A new store reports each item as it is added, so checkValid has nothing to catch up on.
        m_isNeedCheckItemToCollection = false;
    }

    public override void checkValid()
    {
        if (!m_isNeedCheckItemToCollection)
            return;
        // The flag is serialized, so once it is saved as false, later calls end at the test above.
        m_isNeedCheckItemToCollection = false;
        // Fetched once and passed along, so that addItem need not look it up for each record.
        CollectionBonusTable table = GameTableHelper.instance.getTable<CollectionBonusTable>(eTable.CollectionBonus);
        foreach (LocalBaseItem item in m_items)
            addCollectionItem(item.id, item.level, table);
    }

    public void add(LocalBaseItem item)
    {
        m_items.Add(item);
        m_itemCollection.addItem(item.id, item.level);
    }

    /// <summary>Adds the record unless it is there already. A record without a uuid is never the same as another.</summary>
    public void addSafe(LocalBaseItem item)
    {
        // A record that is already there may come with another level; the collection still hears
        // of it and keeps the higher one.
        if (!string.IsNullOrEmpty(item.uuid) && findByUuid(item.uuid) != null)
            m_itemCollection.addItem(item.id, item.level);
        else
            add(item);
    }

    public void addCollectionItem(int itemId, int itemLevel, CollectionBonusTable table) =>
        m_itemCollection.addItem(itemId, itemLevel, table);

    /// <summary>Adds to the record of the item when it stacks (<paramref name="stack"/> is not 0); else makes a new one.</summary>
    public LocalBaseItem addByItemId(int parentsType, int childType, int itemId, int stack, long count)
    {
        assertItem(parentsType, childType, itemId, 1, count);
        // With a stack of 0, adding the same id twice makes two records, each with its own uuid,
        // and searches by id reach the first. New records start at level 1.
        return addTo(stack != 0 ? findById(itemId) : null, parentsType, childType, itemId, count, 1);
    }

    public LocalBaseItem add(int parentsType, int childType, long count, int level)
    {
        assertItem(parentsType, childType, childType, level, count);
        // The child type doubles as the item id here: a child type of 3 makes a record with id 3.
        return addTo(find(parentsType, childType), parentsType, childType, childType, count, level);
    }

    public LocalBaseItem add(int parentsType, int childType, int id, long count, int level)
    {
        assertItem(parentsType, childType, id, level, count);
        return addTo(find(parentsType, childType, id), parentsType, childType, id, count, level);
    }

    public LocalBaseItem? find(string uuid)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(uuid), "Invalid uuid {0}", uuid);
        return findByUuid(uuid);
    }

    public LocalBaseItem? findByUuid(string uuid) => m_items.Find(item => item.uuid == uuid);

    public LocalBaseItem? find(int id) => findById(id);

    public LocalBaseItem? findById(int id) => m_items.Find(item => item.id == id);

    public LocalBaseItem? find(int parentsType, int childType) =>
        m_items.Find(item => item.parentsType == parentsType && item.childType == childType);

    public LocalBaseItem? find(int parentsType, int childType, int id) =>
        m_items.Find(item => item.parentsType == parentsType && item.childType == childType && item.id == id);

    /// <summary>
    /// The list is a new one, but its records are those of the store: changing a record changes
    /// what is held.
    /// </summary>
    public List<LocalBaseItem> findItems(int parentsType) => m_items.FindAll(item => item.parentsType == parentsType);

    /// <summary>The amount held, at most the largest int.</summary>
    public int getCount(int parentsType, int childType, int itemId) =>
        (int)Math.Min(find(parentsType, childType, itemId)?.count ?? 0, int.MaxValue);

    /// <summary>
    /// The number of arguments decides how the record is found: two take id and count, three take
    /// type, child type and count, four put the id before the count. The overloads of enough follow
    /// the same pattern.
    /// </summary>
    public LocalBaseItem? use(int parentsType, int childType, int count) => useFrom(find(parentsType, childType), count);

    public LocalBaseItem? use(int parentsType, int childType, int id, int count) => useFrom(find(parentsType, childType, id), count);

    public LocalBaseItem? use(int id, int count) => useFrom(findById(id), count);

    public LocalBaseItem? useByItemId(int itemId, int count) => useFrom(findById(itemId), count);

    /// <summary>Null also when this took the last of it: the record then stays with a count of 0.</summary>
    public LocalBaseItem? useByItemUuid(string uuid, int count) =>
        useFrom(findByUuid(uuid), count) is { count: > 0 } item ? item : null;

    /// <summary>As <see cref="useByItemUuid"/>, but a used-up record is removed.</summary>
    public LocalBaseItem? useByItemUuidAndZeroDelete(string uuid, int count)
    {
        LocalBaseItem? item = useFrom(findByUuid(uuid), count);
        // With 3 held, using 2 returns the record with 1 left, using 3 removes it and returns
        // null, and using 4 returns null with the record kept. Null alone therefore does not tell
        // a shortage from a used-up record.
        if (item is not { count: 0 })
            return item;
        m_items.Remove(item);
        return null;
    }

    public bool enough(int parentsType, int childType, int id, int count) => find(parentsType, childType, id)?.enough(count) ?? false;

    public bool enough(int parentsType, int childType, int count) => find(parentsType, childType)?.enough(count) ?? false;

    public bool enough(int id, int count) => findById(id)?.enough(count) ?? false;

    /// <summary>
    /// An id that is not held is passed over, and the ranges are checked only while logging is
    /// active.
    /// </summary>
    public void set(int id, int level, long count)
    {
        if (Logx.isActive)
        {
            Logx.assert(level > 0, "invalid item level {0}", level);
            Logx.assert(count >= 0, "invalid item exp {0}", count);
        }
        LocalBaseItem? item = findById(id);
        item?.setLevel(level);
        item?.setCount(count);
    }

    public void delete(string uuid)
    {
        if (findByUuid(uuid) is { } item)
            m_items.Remove(item);
    }

    /// <summary>
    /// Levels noted in the collection stay, so its progress outlives the items.
    /// </summary>
    public void ClearItems() => m_items.Clear();

    private LocalBaseItem addTo(LocalBaseItem? item, int parentsType, int childType, int id, long count, int level)
    {
        if (item != null)
        {
            // Only the count grows: the level argument is ignored for a record that exists, and
            // the collection is not told again.
            item.count += count;
            return item;
        }
        item = new LocalBaseItem
        {
            parentsType = parentsType,
            childType = childType,
            id = id,
            count = count,
            uuid = LocalBaseItem.newUuid(),
            level = level,
        };
        add(item);
        return item;
    }

    /// <summary>
    /// A missing record and one that holds too little both give null, so callers test a single
    /// result.
    /// </summary>
    private static LocalBaseItem? useFrom(LocalBaseItem? item, int count) => item != null && item.use(count) ? item : null;

    private static void assertItem(int parentsType, int childType, int id, int level, long count)
    {
        // Nothing is checked while logging is off, so callers have to pass valid values
        // themselves.
        if (!Logx.isActive)
            return;
        Logx.assert(parentsType > 0, "Invalid item parentsType {0}", parentsType);
        Logx.assert(childType > 0, "Invalid item childType {0}", childType);
        Logx.assert(id > 0, "invalid item id {0}", id);
        Logx.assert(level >= 0, "invalid level {0}", level);
        Logx.assert(count >= 0, "invalid item count {0}", count);
    }
}
