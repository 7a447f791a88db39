/*
 * Opens the shop at a wanted category and keeps its pages up to date. initialize prepares tabs and
 * lists and ends in setTab, which messageChangeTab uses too. setTab turns the category into an
 * upper tab and, for horse supplies, a lower one, and leaves the switching to UIShopTab. The other
 * messages and refresh renew single pages without changing the tab.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The shop: money, chests, horses, and everything that horses need.</summary>
public partial class UIShopWindow : UIGameWindow
{
    private UIShopTab m_tab = null!;
    private UICurrencyShopScrollView m_currencyScrollView = null!;
    private UIBoxShopScrollView m_boxShopScrollView = null!;
    private UIHorseShopScrollView m_horseScrollView = null!;
    private UIHorseShop m_horseShop = null!;
    private UIItemShopTabContent m_items = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Tabs and lists are prepared first, so that setTab finds them ready at the end.
        m_tab.initialize();
        m_currencyScrollView.initialize(null);
        m_boxShopScrollView.initialize(null);
        PaidGoods.handOverOwed();
        var shop = data as UIShopWindowData;
        // Data that is null or of another type opens currency, with no item tab asked for.
        setTab(shop?.eCategory ?? eShopCategory.Currency, shop?.itemShopTab ?? eItemShopTab.None);
    }

    /// <summary>Turns to the goods of a category. Without a tab for the items, theirs follows from the category.</summary>
    public void setTab(eShopCategory category, eItemShopTab itemTab)
    {
        // A tab that was asked for wins over the category. Without one, Feed gives the feed tab,
        // while Box stays None, which has no effect because UIShopTab.setTab reads it for the item
        // tab alone.
        if (itemTab == eItemShopTab.None)
        {
            itemTab = category switch
            {
                eShopCategory.Feed => eItemShopTab.Feed,
                eShopCategory.HorseShoe => eItemShopTab.HorseShoe,
                eShopCategory.Growth => eItemShopTab.Growth,
                eShopCategory.Ticket => eItemShopTab.Ticket,
                _ => itemTab,
            };
        }

        // Four categories share the item tab. A category that isn't listed lands on currency.
        eShopTab tab = category switch
        {
            eShopCategory.Box => eShopTab.Box,
            eShopCategory.Horse => eShopTab.Horse,
            eShopCategory.Feed or eShopCategory.HorseShoe or eShopCategory.Growth or eShopCategory.Ticket => eShopTab.Item,
            _ => eShopTab.Currency,
        };
        m_tab.setTab(tab, itemTab);
    }

    public override void refresh()
    {
        base.refresh();
        m_currencyScrollView.refresh();
        m_items.refresh();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>Carries a category.</summary>
    protected override void messageChangeTab(object? data)
    {
        // The sender must box an int: a boxed eShopCategory doesn't match this pattern, and the
        // message would be passed over.
        if (data is int category)
            setTab((eShopCategory)category, eItemShopTab.None);
    }

    /// <summary>
    /// Renews the list and the waiting time in the bar together, as both show on the horse page.
    /// </summary>
    protected override void messageResetHorseShop(object? data)
    {
        m_horseScrollView.refreshItems();
        m_horseShop.refreshCoolTime();
    }

    protected override void messageRefresh(object? data) => m_items.refresh();
}
