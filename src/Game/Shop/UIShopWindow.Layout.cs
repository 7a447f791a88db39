/*
 * Builds the shop window from the inside out: the scroll lists, the four pages that hold them, the
 * tabs that open the pages, and the window around it all. Lists, horse bar, item page and tabs are
 * kept in the window's fields, which stay null until build sets them and which initialize, setTab
 * and refresh rely on. Each list is given a build method as its prefab, so its rows are made by
 * code.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public partial class UIShopWindow
{
    private const float TabHigh = 62f;

    [Template("UI/Prefab/UIShopWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIShopWindow();
        ScrollRect money = Ui.grid("List", RectTransform.Fill(), UICurrencyShopScrollItem.Wide, UICurrencyShopScrollItem.High, 18f);
        window.m_currencyScrollView = money.Owner.Add(new UICurrencyShopScrollView { m_itemPrefabs = [UICurrencyShopScrollItem.build] });
        ScrollRect chests = Ui.shelf("List", RectTransform.Fill(), 18f);
        window.m_boxShopScrollView = chests.Owner.Add(new UIBoxShopScrollView { m_itemPrefabs = [UIBoxShopScrollItem.build] });
        // The list starts at 66, under a bar that is 58 high, which leaves a gap of 8.
        ScrollRect horses = Ui.shelf("List", RectTransform.Fill(top: 66f), 16f);
        window.m_horseScrollView = horses.Owner.Add(new UIHorseShopScrollView { m_itemPrefabs = [UIHorseShopScrollItem.build] });
        // Made ahead of the other tabs because the horse bar takes openItemTab of this same
        // object, which then goes into the tab strip.
        var horseTab = new UIShopTabItem();
        window.m_horseShop = UIHorseShop.build(RectTransform.TopBar(58f, 12f, 12f), horseTab.openItemTab);

        // Each call makes a new rectangle for its page. The top 62 + 30 = 92 is left to the tabs.
        RectTransform page() => RectTransform.Fill(28f, TabHigh + 30f, 28f, 12f);
        window.m_items = UIItemShopTabContent.build(page());
        // The order counts: the tabs below take their pages by index, from 0 for currency to 3 for
        // items.
        UITabContent[] pages =
        [
            Ui.tabPage("Currency", page(), money), Ui.tabPage("Chests", page(), chests),
            Ui.tabPage("Horses", page(), window.m_horseShop, horses), window.m_items,
        ];
        window.m_tab = Ui.tabs(new UIShopTab(), "Tabs", RectTransform.TopBar(TabHigh, 40f, 40f, 16f),
            Ui.tabItem(new UIShopTabItem(), (int)eShopTab.Currency, StringHelper.get("shop_money"), "icon_shop_gem_1", pages[0]),
            Ui.tabItem(new UIShopTabItem(), (int)eShopTab.Box, StringHelper.get("label_chests"), "icon_Chest03", pages[1]),
            Ui.tabItem(horseTab, (int)eShopTab.Horse, StringHelper.get("label_horses"), "icon_horse_bay", pages[2]),
            Ui.tabItem(new UIShopTabItem(), (int)eShopTab.Item, StringHelper.get("label_items"), "icon_feed_2", pages[3]));
        return Ui.asWindow(window, Ui.screen("UIShopWindow", StringHelper.get("label_shop"), window.onClose, [window.m_tab, .. pages.Select(static content => content.Owner)]));
    }
}
