/*
 * Puts two shop lists behind two tabs of one window. build creates lists, pages and tabs and links
 * them; initialize then readies the tabs, fills both lists and opens the feed tab.
 */
using Fernhoof.Client;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A small shop for what horses use up: feed and horseshoes.</summary>
public class UIExpendShopWindow : UIGameWindow
{
    private UIShopTab m_tab = null!;
    private UIFeedShopScrollView m_scrollView = null!;
    private UIHorseShoeShopScrollView m_shoes = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_tab.initialize();
        // The data is empty because the feed list fetches its rows from the shop table itself.
        // Both lists are filled before a tab is chosen, so changing tabs needs no loading here.
        m_scrollView.initialize(new UIScrollView.BaseData());
        m_shoes.initialize(new UIScrollView.BaseData());
        m_tab.setTab((int)eItemShopTab.Feed);
    }

    [Template("UI/Prefab/UIExpendShopWindow")]
    private static SceneObject build()
    {
        ScrollRect feeds = Ui.shelf("List", RectTransform.Fill(), 12f), shoes = Ui.shelf("List", RectTransform.Fill(), 12f);
        // Makes a new rectangle at each call, so both pages cover the same area without sharing
        // one object.
        RectTransform page() => RectTransform.Fill(26f, 116f, 26f, 18f);
        // The pages must exist before the tab items below, which take them as arguments.
        UITabContent feedPage = Ui.tabPage("Feeds", page(), feeds), shoePage = Ui.tabPage("Shoes", page(), shoes);
        var window = new UIExpendShopWindow
        {
            m_scrollView = feeds.Owner.Add(new UIFeedShopScrollView { m_itemPrefabs = [UIFeedShopScrollItem.buildForShop] }),
            m_shoes = shoes.Owner.Add(new UIHorseShoeShopScrollView { m_itemPrefabs = [UIHorseShoeShopScrollItem.build] }),
            m_tab = Ui.tabs(new UIShopTab(), "Tabs", RectTransform.TopBar(52f, 34f, 34f, 54f),
                Ui.tabItem(new UIShopTabItem(), (int)eItemShopTab.Feed, StringHelper.get("label_feed"), "icon_feed_2", feedPage),
                Ui.tabItem(new UIShopTabItem(), (int)eItemShopTab.HorseShoe, StringHelper.get("common_horseshoe"), "icon_shoe_1", shoePage)),
        };
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIExpendShopWindow", 860f, 430f, StringHelper.get("label_shop"), window.onClose, window.m_tab, feedPage, shoePage)));
    }
}
