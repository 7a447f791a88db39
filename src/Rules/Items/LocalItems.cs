/*
 * Holds item stacks in one serialized list and looks them up by childType and id with a linear
 * search. The add and set methods search first and turn to addNew only when the pair is missing,
 * so a pair keeps one stack. They hand out the stored object itself, so what a caller changes on
 * it changes the list.
 */
namespace Fernhoof.Items;

/// <summary>A list of stacking items, told apart by type and id.</summary>
public class LocalItems
{
    [Serialized] private List<LocalItem> m_items = [];

    public LocalItem? find(int type, int id)
    {
        assertKey(type, id);
        return m_items.Find(item => item.childType == type && item.id == id);
    }

    /// <summary>
    /// Raises the count of a stack that exists and leaves its level alone; level is used only for a
    /// new one. With 5 held, adding 3 gives 8 at the old level.
    /// </summary>
    public LocalItem add(int type, int id, long count, int level)
    {
        LocalItem? item = find(type, id);
        if (item == null)
            return addNew(type, id, count, level);
        item.count += count;
        return item;
    }

    public LocalItem add(int type, int id, long count, int level, string uuid) => withUuid(add(type, id, count, level), uuid);

    /// <summary>
    /// Takes over the values, not the object: the given item is not stored, and its uuid is not
    /// passed on.
    /// </summary>
    public LocalItem add(LocalItem item) => add(item.childType, item.id, item.count, item.level);

    public LocalItem set(int type, int id, long count, int level)
    {
        assertCount(count >= 0, count);
        LocalItem? item = find(type, id);
        if (item == null)
            return addNew(type, id, count, level);
        item.count = count;
        item.level = level;
        return item;
    }

    public LocalItem set(int type, int id, long count, int level, string uuid) => withUuid(set(type, id, count, level), uuid);

    public void set(LocalItem item) => set(item.childType, item.id, item.count, item.level);

    /// <summary>
    /// Passes on the level of an existing stack, since set would overwrite it; a new stack starts
    /// at level 1.
    /// </summary>
    public LocalItem setCurrency(int type, int id, long count) => set(type, id, count, find(type, id)?.level ?? 1);

    /// <summary>
    /// Null means either that there is no such stack or that item.use has refused.
    /// </summary>
    public LocalItem? use(int type, int id, int count)
    {
        assertCount(count > 0, count);
        return find(type, id) is { } item && item.use(count) ? item : null;
    }

    public bool enough(int type, int id, int count)
    {
        assertCount(count > 0, count);
        return find(type, id)?.enough(count) ?? false;
    }

    public long getCount(int type, int id) => find(type, id)?.count ?? 0;

    public void remove(int type, int id)
    {
        if (find(type, id) is { } item)
            m_items.Remove(item);
    }

    public void remove(int type) => m_items.RemoveAll(item => item.childType == type);

    public void ClearItems() => m_items.Clear();

    /// <summary>
    /// The callback must not add or remove items here: List.ForEach throws when the list changes
    /// under it.
    /// </summary>
    public void forEach(Action<LocalItem> callback) => m_items.ForEach(callback);

    public IEnumerator<LocalItem> getEnumerator() => m_items.GetEnumerator();

    /// <summary>
    /// The type goes into both parentsType and childType, but find compares childType only.
    /// </summary>
    private LocalItem addNew(int type, int id, long count, int level)
    {
        if (Logx.isActive)
            Logx.assert(level >= 0, "invalid level {0}", level);
        var item = new LocalItem
        {
            parentsType = type,
            childType = type,
            id = id,
            count = count,
            level = level,
            uuid = LocalBaseItem.newUuid(),
        };
        m_items.Add(item);
        return item;
    }

    /// <summary>
    /// Replaces the uuid, whether addNew has just made it or the stack had it before.
    /// </summary>
    private static LocalItem withUuid(LocalItem item, string uuid)
    {
        item.uuid = uuid;
        return item;
    }

    private static void assertKey(int type, int id)
    {
        if (!Logx.isActive)
            return;
        Logx.assert(type > 0, "Invalid item type {0}", type);
        Logx.assert(id > 0, "invalid item id {0}", id);
    }

    private static void assertCount(bool isValid, long count)
    {
        if (Logx.isActive)
            Logx.assert(isValid, "invalid item count {0}", count);
    }
}
