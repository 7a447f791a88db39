namespace Fernhoof.Widgets;

/// <summary>A bar of tab buttons, of which one is chosen. The buttons are the <see cref="UITabItem"/>s below it.</summary>
public class UITab : Component
{
    public ItemInfo m_selectInfo = new();
    public ItemInfo m_unselectInfo = new();

    private readonly Dictionary<int, UITabItem> m_items = [];
    private int m_selectTabItemId = -1;

    /// <summary>A tab was chosen.</summary>
    public Action<int>? m_setTabEvent { get; set; }

    /// <summary>-1 before the first choice.</summary>
    public int selectTabItemId => m_selectTabItemId;

    public ItemInfo selectInfo => m_selectInfo;
    public ItemInfo unselectInfo => m_unselectInfo;

    public virtual void initialize() => initItems();

    /// <summary>Takes in the buttons that can be seen now.</summary>
    public void initItems()
    {
        m_items.Clear();
        foreach (UITabItem item in Owner.GetComponentsInChildren<UITabItem>().ToArray())
        {
            item.initialize(this);
            m_items.Add(item.id, item);
        }

        if (Logx.isActive)
            Logx.assert(m_items.Count > 0, "tab item count is zero");
    }

    /// <summary>The bar's window is on top again.</summary>
    public virtual void resume()
    {
        foreach (UITabItem item in m_items.Values)
            item.resume(m_selectTabItemId);
    }

    /// <summary>Marks a tab as chosen and leaves the pages as they are.</summary>
    public virtual void setActiveInfo(int tabItemId)
    {
        if (findNext(tabItemId) is not { } next)
            return;

        foreach (UITabItem item in getLastItems())
            item.setActiveInfo(false);
        m_selectTabItemId = tabItemId;
        next.setActiveInfo(true);
    }

    /// <summary>Chooses a tab and shows its page.</summary>
    public virtual void setTab(int tabItemId)
    {
        if (findNext(tabItemId) is not { } next)
            return;

        foreach (UITabItem item in getLastItems())
            item.unselect();
        m_selectTabItemId = tabItemId;
        next.select();
        m_setTabEvent?.Invoke(tabItemId);
    }

    public T? getTabItem<T>(int tabItemId)
        where T : UITabItem => m_items.GetValueOrDefault(tabItemId) as T;

    public bool existTabItem(int tabItemId) => m_items.ContainsKey(tabItemId);

    public IEnumerator<KeyValuePair<int, UITabItem>> getItemEnumerator() => m_items.GetEnumerator();

    /// <summary>Null when the tab is chosen already, or does not exist.</summary>
    private UITabItem? findNext(int tabItemId)
    {
        if (tabItemId == m_selectTabItemId)
            return null;

        UITabItem? next = getTabItem<UITabItem>(tabItemId);
        if (Logx.isActive)
            Logx.assert(next is not null, "{0} is not found", tabItemId);
        return next;
    }

    /// <summary>The chosen one; all of them while none is chosen.</summary>
    private UITabItem[] getLastItems() => getTabItem<UITabItem>(m_selectTabItemId) is { } last ? [last] : [.. m_items.Values];

    /// <summary>The look of a button in one state.</summary>
    public sealed class ItemInfo
    {
        public Sprite? bg;
        public Color bgColor = Color.White;
        public Color itemColor = Color.White;
        public Color textColor = Color.White;
    }
}
