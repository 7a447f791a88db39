namespace Fernhoof.Client;

/// <summary>
/// What the screens know of the player's possessions, kept in step with the server's answers. It holds the very records
/// that the answers carry: a change of one is seen everywhere. Queries find the earliest entry first.
/// </summary>
public class ItemHelper : NonMonoSingleton<ItemHelper>
{
    private readonly List<LocalBaseItem> m_items = [];

    public IReadOnlyList<LocalBaseItem> all => m_items;

    public int itemCount => m_items.Count;

    /// <summary>Something of somebody else, while the player looks at it. It is found by its uuid, and in no list.</summary>
    public LocalBaseItem? guest { get; set; }

    /// <summary>Does nothing when this very record is held already.</summary>
    public void add(LocalBaseItem item)
    {
        if (!m_items.Exists(held => ReferenceEquals(held, item)))
            m_items.Add(item);
    }

    public void addRange(IEnumerable<LocalBaseItem> items) => m_items.AddRange(items);

    /// <summary>Puts these horses in the place of all horses held; everything else stays.</summary>
    public void refresh(IEnumerable<LocalBaseItem> horses)
    {
        LocalBaseItem[] fresh = [.. horses];
        m_items.RemoveAll(isHorse);
        m_items.InsertRange(0, fresh);
    }

    public void remove(LocalBaseItem item)
    {
        int index = m_items.FindIndex(held => ReferenceEquals(held, item));
        if (index >= 0)
            m_items.RemoveAt(index);
    }

    public void remove(string uuid)
    {
        if (findItemByUuid(uuid) is { } item)
            remove(item);
    }

    /// <summary>Takes this record in the place of the one with its uuid, if there is one.</summary>
    public void changeHorseInfo(LocalBaseItem horse)
    {
        int index = getCurrentSlot(horse.uuid);
        if (index >= 0)
            m_items[index] = horse;
    }

    /// <summary>Forgets everything.</summary>
    public virtual void Dispose() => m_items.Clear();

    public bool isExist(string? uuid) => !string.IsNullOrEmpty(uuid) && findItemByUuid(uuid) is not null;

    public LocalBaseItem? getItem(int id) => m_items.Find(item => item.id == id);

    public LocalBaseItem? getItem(string? uuid) => findItemByUuid(uuid);

    public LocalBaseItem? getItem(int parentsType, int childType) =>
        m_items.Find(item => item.parentsType == parentsType && item.childType == childType);

    public LocalBaseItem? findItem(string? uuid) => findItemByUuid(uuid);

    public LocalBaseItem? findItemByUuid(string? uuid) => m_items.Find(item => item.uuid == uuid);

    public List<LocalBaseItem> getItems(int parentsType) => m_items.FindAll(item => item.parentsType == parentsType);

    public List<LocalBaseItem> getItems(int parentsType, int childType) =>
        m_items.FindAll(item => item.parentsType == parentsType && item.childType == childType);

    public List<LocalBaseItem> findItemByParentType(int parentsType) => getItems(parentsType);

    public List<LocalBaseItem> findItemByChildType(int parentsType, int childType) => getItems(parentsType, childType);

    public List<LocalBaseItem> findItemByParentTypeWithEvent(int parentsType, eItemEvent itemEvent) =>
        m_items.FindAll(item => item.parentsType == parentsType && item.itemEvent == itemEvent);

    public List<LocalBaseItem> getItemAllByEvent(eItem kind, eItemEvent itemEvent) =>
        findItemByParentTypeWithEvent((int)kind, itemEvent);

    public LocalBaseItem? getCurrencyItem(eCurrency currency) =>
        m_items.Find(item => item.parentsType == (int)eItem.Currency && item.id == (int)currency);

    public long getItemCount(int id) => getItem(id)?.count ?? 0;

    public long getCurrencyItemCount(eCurrency currency) => getCurrencyItem(currency)?.count ?? 0;

    public int findFirstItemCount(eItem kind) =>
        unchecked((int)(m_items.Find(item => item.parentsType == (int)kind)?.count ?? 0));

    /// <summary>The place among all entries, from 0; -1 when there is none.</summary>
    public int getCurrentSlot(string? uuid) => m_items.FindIndex(item => item.uuid == uuid);

    private static bool isHorse(LocalBaseItem item) => item.parentsType == (int)eItem.Horse;
}
