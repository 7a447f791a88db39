using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The upper tabs of the shop. The one for items has tabs of its own.</summary>
public class UIShopTab : UITab
{
    /// <summary>None leaves the items where they are.</summary>
    public void setTab(eShopTab tab, eItemShopTab itemTab)
    {
        setTab((int)tab);
        if (tab == eShopTab.Item && itemTab != eItemShopTab.None)
            setItemShopContentTab(tab, itemTab);
    }

    public void setItemShopContentTab(eShopTab tab, eItemShopTab itemTab) => (getTabItem<UITabItem>((int)tab)?.content as UIItemShopTabContent)?.setTab(itemTab);
}
