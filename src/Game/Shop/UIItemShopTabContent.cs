/*
 * Joins the item list and its tabs on one page: a chosen tab scrolls the list, and the list marks
 * the tab when scrolled by hand. build wires the two together but leaves them empty; fill sets
 * them up once, at the first call that finds the page active.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The goods for horses in one long list, with tabs that lead to its parts and follow it.</summary>
public class UIItemShopTabContent : UITabContent
{
    private UIItemShopScrollView m_scrollView = null!;
    private UITab m_tab = null!;
    private bool m_isInitialized;

    public void setTab(eItemShopTab tab)
    {
        // The list must be filled before a tab is chosen, since snapping needs the noted starts of
        // the kinds.
        fill();
        m_tab.setTab((int)tab);
    }

    public void refresh() => m_scrollView.refresh();

    internal static UIItemShopTabContent build(RectTransform rect)
    {
        var content = new UIItemShopTabContent();
        ScrollRect shelf = Ui.shelf("List", RectTransform.Fill(top: 66f), 14f);
        // The order counts: the card builder is 0 and the space builder is 1, the itemPrefabIndex
        // that the list gives its spaces.
        content.m_scrollView = shelf.Owner.Add(new UIItemShopScrollView { m_itemPrefabs = [UIItemShopScrollItem.build, buildSpace] });
        content.m_tab = Ui.tabs(new UITab { m_setTabEvent = tab => content.m_scrollView.snapToCategory((eItemShopTab)tab) }, "Kinds", RectTransform.TopBar(50f, 12f, 12f),
            Ui.tabItem(new UITabItem(), (int)eItemShopTab.Feed, StringHelper.get("label_feed"), null, null),
            Ui.tabItem(new UITabItem(), (int)eItemShopTab.HorseShoe, StringHelper.get("common_horseshoe"), null, null),
            Ui.tabItem(new UITabItem(), (int)eItemShopTab.Growth, StringHelper.get("common_foal"), null, null),
            Ui.tabItem(new UITabItem(), (int)eItemShopTab.Ticket, StringHelper.get("common_item_etc"), null, null));
        content.m_scrollView.m_tab = content.m_tab;
        SceneObject page = Ui.group("Items", rect, content.m_tab, shelf);
        // The page starts hidden, so filling waits until it is shown.
        page.SetActive(false);
        return page.Add(content);
    }

    /// <summary>Its buttons are only found once they can be seen.</summary>
    protected override void OnEnabled() => fill();

    private static SceneObject buildSpace() =>
        new("Space", new RectTransform { SizeDelta = new(26f, 10f) }) { Components = [new UIItemShopScrollView.Space()] };

    private void fill()
    {
        // Both OnEnabled and setTab come here, so the flag keeps the goods from being added twice.
        // A hidden page returns without setting it and can try again.
        if (m_isInitialized || !Owner.ActiveInHierarchy)
            return;

        m_isInitialized = true;
        m_tab.initialize();
        m_scrollView.initialize(null);
        m_tab.setActiveInfo((int)eItemShopTab.Feed);
    }
}
