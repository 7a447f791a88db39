using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>A list that scrolls. It stands beside the <see cref="ScrollRect"/> and makes its entries from templates.</summary>
public partial class UIScrollView : UIItemStatus
{
    private readonly List<UIScrollItem> m_items = [];
    private readonly Dictionary<int, Vector2> m_prefabSizes = [];
    private ScrollRect? m_scrollRect;

    /// <summary>Build an entry each; its root wears a <see cref="UIScrollItem"/>.</summary>
    public List<Func<SceneObject>> m_itemPrefabs { get; init; } = [];

    public ScrollRect scrollRect => m_scrollRect ??= GetComponent<ScrollRect>() ?? throw new InvalidOperationException($"{this} stands beside no scroll rect.");
    public int itemCount => m_items.Count;
    public int itemPrefabCount => m_itemPrefabs.Count;

    public Vector3 contentLocalPosition
    {
        get => m_content.Transform.LocalPosition;
        set => m_content.Transform.LocalPosition = value;
    }

    private SceneObject m_content => scrollRect.Content.Owner;

    /// <summary>Each list fills itself here.</summary>
    public virtual void initialize(BaseData? baseData)
    {
    }

    public virtual void refresh()
    {
        foreach (UIScrollItem item in m_items.ToArray())
            item.refresh();
    }

    /// <summary>Makes an entry at the end of the list and lets it show its data.</summary>
    public T addItem<T>(UIScrollItem.BaseData data)
        where T : UIScrollItem
    {
        T item = addInstantiateItem<T>(data.itemPrefabIndex);
        item.initialize(this, data, itemCount - 1);
        return item;
    }

    /// <summary>Makes an entry that the caller will initialise.</summary>
    public T addInstantiateItem<T>(int itemPrefabIndex)
        where T : UIScrollItem
    {
        T item = create<T>(itemPrefabIndex);
        m_items.Add(item);
        return item;
    }

    /// <summary>Like addItem, for an entry whose template has a scale of its own.</summary>
    public T addItemKeepScale<T>(UIScrollItem.BaseData data)
        where T : UIScrollItem
    {
        SceneObject built = build(data.itemPrefabIndex);
        Vector3 scale = built.Transform.LocalScale;
        T item = place<T>(built);
        item.initialize(this, data, itemCount);
        item.Transform.LocalScale = scale;
        m_items.Add(item);
        return item;
    }

    /// <summary>Adds or takes away entries at the end. The caller initialises all of them anew.</summary>
    public void setCapacity<T>(int capacity, int itemPrefabIndex)
        where T : UIScrollItem
    {
        while (itemCount < capacity)
            addInstantiateItem<T>(itemPrefabIndex);
        while (itemCount > Math.Max(capacity, 0))
        {
            UIScrollItem last = m_items[^1];
            m_items.RemoveAt(itemCount - 1);
            remove(last);
        }
    }

    public bool removeItem<T>(UIScrollItem? item)
        where T : UIScrollItem
    {
        if (item is null || !m_items.Remove(item))
            return false;

        remove(item);
        return true;
    }

    public UIScrollItem? getItem(int itemIndex) => isValid(itemIndex) ? m_items[itemIndex] : null;

    public T? getItem<T>(int itemIndex)
        where T : UIScrollItem => getItem(itemIndex) as T;

    public T? getFirstItem<T>()
        where T : UIScrollItem => m_items.FirstOrDefault() as T;

    public T? getLastItem<T>()
        where T : UIScrollItem => m_items.LastOrDefault() as T;

    public T? find<T>(Predicate<T> callback)
        where T : UIScrollItem => m_items.OfType<T>().FirstOrDefault(item => callback(item));

    /// <summary>Its place now; -1 when it is not in the list.</summary>
    public int getItemIndex(UIScrollItem item) => m_items.IndexOf(item);

    public IEnumerator<UIScrollItem> getItemEnumerator() => m_items.GetEnumerator();

    public int getCount() => m_items.Count;

    /// <summary>The size of a template; zero when there is none of that number.</summary>
    public Vector2 getItemSizeDelta(int itemPrefabIndex)
    {
        if (itemPrefabIndex < 0 || itemPrefabIndex >= itemPrefabCount)
            return Vector2.Zero;
        if (!m_prefabSizes.TryGetValue(itemPrefabIndex, out Vector2 size))
            m_prefabSizes[itemPrefabIndex] = size = build(itemPrefabIndex).Rect().SizeDelta;
        return size;
    }

    /// <summary>Takes all entries away; the list itself stays.</summary>
    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        UIScrollItem[] items = [.. m_items];
        m_items.Clear();
        foreach (UIScrollItem item in items)
            remove(item);
    }

    private static void remove(UIScrollItem item)
    {
        if (!item.IsAlive())
            return;

        // It stays until the end of the frame, but the list closes its gap now.
        item.Owner.SetActive(false);
        item.Dispose();
    }

    private T create<T>(int itemPrefabIndex)
        where T : UIScrollItem => place<T>(build(itemPrefabIndex));

    private SceneObject build(int itemPrefabIndex)
    {
        if (itemPrefabIndex < 0 || itemPrefabIndex >= itemPrefabCount)
            throw new ArgumentOutOfRangeException(nameof(itemPrefabIndex), itemPrefabIndex, $"{this} has {itemPrefabCount} templates.");
        return m_itemPrefabs[itemPrefabIndex]();
    }

    private T place<T>(SceneObject built)
        where T : UIScrollItem
    {
        UIHelper.setParent(m_content, built, SetParentOption.notFullAndReset());
        return built.GetComponent<T>() ?? throw new InvalidOperationException($"The entry '{built.Name}' of {this} is no {typeof(T).Name}.");
    }

    private bool isValid(int itemIndex)
    {
        bool isValid = itemIndex >= 0 && itemIndex < itemCount;
        if (Logx.isActive)
            Logx.assert(isValid, "Invalid item index {0}", itemIndex);
        return isValid;
    }

    /// <summary>What a list shows. Each kind adds its own.</summary>
    public class BaseData;
}
