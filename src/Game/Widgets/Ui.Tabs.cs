/*
 * Builds tab bars and the pages they switch between. A window makes its pages with tabPage, wraps
 * each in a button with tabItem, and hands the items to tabs or tabColumn, which place them and
 * add the UITab component. The tab's two looks come from setLooks, so both kinds of bar share
 * their colours.
 */
namespace Fernhoof.Widgets;

// Tab bars.
public static partial class Ui
{
    private static readonly Color s_quietTab = Color.Hex(0x8E9AD0);

    /// <summary>Side by side in equal parts. The first tab is chosen by its window, with setTab.</summary>
    public static T tabs<T>(T tab, string name, RectTransform rect, params IReadOnlyList<UITabItem> items)
        where T : UITab
    {
        setLooks(tab);
        for (int i = 0; i < items.Count; i++)
        {
            // Replaces the placement the item came with. Of four items, the second spans 0.25 to
            // 0.5 of the width, and each is 8 narrower than its share, which leaves gaps.
            RectTransform place = items[i].Rect();
            (place.AnchorMin, place.AnchorMax) = (new((float)i / items.Count, 0f), new((i + 1f) / items.Count, 1f));
            (place.SizeDelta, place.AnchoredPosition) = (new(-8f, 0f), default);
        }

        return group(name, rect, items.Select(static item => (SceneObject)item)).Add(tab);
    }

    /// <summary>One below the other, all of one height.</summary>
    public static T tabColumn<T>(T tab, string name, RectTransform rect, float height, params IReadOnlyList<UITabItem> items)
        where T : UITab
    {
        setLooks(tab);
        // Items stretch over the full width and hang from the top with the given height; the
        // column's layout then stacks them, 10 apart.
        foreach (UITabItem item in items)
            (item.Rect().AnchorMin, item.Rect().AnchorMax, item.Rect().SizeDelta) = (new(0f, 1f), new(1f, 1f), new(0f, height));
        return column(name, rect, 10f, fits: false, items.Select(static item => (SceneObject)item)).Add(tab);
    }

    /// <summary>One tab. Its page is shown while it is chosen.</summary>
    public static T tabItem<T>(T item, int id, string caption, string? icon, UITabContent? page)
        where T : UITabItem
    {
        Button face = tab(FormattableString.Invariant($"Tab{id}"), RectTransform.Fill(), caption, item.onClick, icon);
        item.m_id = id;
        item.m_content = page;
        item.m_bg = face.GetComponent<Image>();
        // A tab without a text or an icon leaves the field null.
        item.m_text = face.Owner.Find("Text")?.GetComponent<Label>();
        item.m_item = face.Owner.Find("Icon")?.GetComponent<Image>();
        // Added last, so that the item joins the object with its fields filled.
        return face.Owner.Add(item);
    }

    /// <summary>A page that a tab shows.</summary>
    public static UITabContent tabPage(string name, RectTransform rect, params IEnumerable<SceneObject> children)
    {
        SceneObject page = group(name, rect, children);
        // Pages start hidden; otherwise they would all show at once until a tab is chosen.
        page.SetActive(false);
        return page.Add(new UITabContent());
    }

    private static void setLooks(UITab tab)
    {
        tab.m_selectInfo = new() { bgColor = Theme.Warm };
        tab.m_unselectInfo = new() { bgColor = s_quietTab, itemColor = Color.White.WithAlpha(0.85f), textColor = Color.White.WithAlpha(0.85f) };
    }
}
