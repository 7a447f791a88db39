/*
 * Lines up four kinds of goods in one row and keeps the tabs and the scroll position in step.
 * initialize notes the index at which each kind begins; snapToCategory scrolls to that index, and
 * OnUpdate uses the same notes to find the tab for what is in view. m_tab has to be set from
 * outside before the first update that marks a tab.
 */
using Fernhoof.Items;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Feed, horseshoes, goods for foals, and tickets, one kind after the other.</summary>
public class UIItemShopScrollView : UIScrollView
{
    private const float CheckTime = 0.1f;

    public UITab m_tab = null!;

    /// <summary>
    /// Kept in scroll order, which OnUpdate's search from the end relies on. A kind without active
    /// rows has no entry, so snapping to it does nothing.
    /// </summary>
    private readonly List<(eItemShopTab tab, int firstItemIndex)> m_categoryDatas = [];
    private bool m_isSnapping;
    private float m_sinceCheck;

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        addCategory(eItemShopTab.Feed, eShopCategory.Feed);
        addCategory(eItemShopTab.HorseShoe, eShopCategory.HorseShoe);
        addCategory(eItemShopTab.Growth, eShopCategory.Growth);
        addCategory(eItemShopTab.Ticket, eShopCategory.Ticket);
    }

    public void snapToCategory(eItemShopTab tab)
    {
        int found = m_categoryDatas.FindIndex(data => data.tab == tab);
        if (found < 0)
            return;

        // Set until the scroll reports its end, or OnUpdate would mark the tabs passed on the way.
        m_isSnapping = true;
        snapToHorizontal(m_categoryDatas[found].firstItemIndex, isImmediately: false, () => m_isSnapping = false);
    }

    /// <summary>The same goods may be for sale at other prices too.</summary>
    public void refreshWithSameItemId(int itemId)
    {
        for (int i = 0; i < itemCount; i++)
        {
            // The type check passes over the spaces between kinds.
            if (getItem(i) is UIItemShopScrollItem item && item.itemId == itemId)
                item.refresh();
        }
    }

    /// <summary>Scrolled by hand, the list marks the tab of what is seen in its middle.</summary>
    protected override void OnUpdate()
    {
        m_sinceCheck += Time.UnscaledDelta;
        if (m_sinceCheck < CheckTime || m_isSnapping || m_categoryDatas.Count == 0)
            return;

        m_sinceCheck = 0f;
        // The middle of the view in the content's coordinates. With width 600, content at -900 and
        // viewport X at -300 it is 300 + 900 - 300 = 900; of kinds starting at 0, 700 and 1200 the
        // second is marked. Left of the first start, index 0 is taken.
        float middle = (getViewPortRect().Width * 0.5f) - contentLocalPosition.X + scrollRect.Viewport!.Rect.X;
        int shown = Math.Max(0, m_categoryDatas.FindLastIndex(data => getItem(data.firstItemIndex)!.Rect().LocalPosition.X <= middle));
        if (m_tab.selectTabItemId != (int)m_categoryDatas[shown].tab)
            m_tab.setActiveInfo((int)m_categoryDatas[shown].tab);
    }

    private void addCategory(eItemShopTab tab, eShopCategory category)
    {
        if (itemCount > 0)
            addItem<Space>(new UIScrollItem.BaseData { itemPrefabIndex = 1 });
        bool isFirst = true;
        foreach (ShopRow row in GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).getShopList(category).Where(static row => row.active))
        {
            // Read before the card is added, so it is that card's own index. After three feed
            // cards and a space, horseshoes begin at 4.
            if (isFirst)
                m_categoryDatas.Add((tab, itemCount));
            addItem<UIItemShopScrollItem>(new UIItemShopScrollItem.ItemData { rowId = row.id, isFirstItem = isFirst });
            isFirst = false;
        }
    }

    /// <summary>Keeps two kinds apart.</summary>
    public sealed class Space : UIScrollItem;
}
