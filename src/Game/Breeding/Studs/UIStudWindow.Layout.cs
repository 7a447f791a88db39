/*
 * Builds the window for choosing a father: two scroll lists, each on its own page, and two tabs
 * that switch between them. The views are kept in the window's fields, through which its
 * initialize and refresh fill them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIStudWindow
{
    [Template("UI/Prefab/UIStudWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        ScrollRect hired = Ui.list("List", RectTransform.Fill(), 10f);
        ScrollRect own = Ui.list("List", RectTransform.Fill(), 10f);
        var window = new UIStudWindow
        {
            m_buyScrollView = hired.Owner.Add(new UIStudBuyScrollView { m_itemPrefabs = [UIStudBuyScrollItem.build] }),
            m_ownScrollView = own.Owner.Add(new UIStudOwnScrollView { m_itemPrefabs = [UIStudOwnScrollItem.build] }),
        };
        // The own page also holds the text that UIStudOwnScrollView shows when no stallion was
        // listed.
        UITabContent[] pages =
        [
            Ui.tabPage("Hired", RectTransform.Fill(24f, 108f, 20f, 22f), hired),
            Ui.tabPage("Own", RectTransform.Fill(24f, 108f, 20f, 22f), own,
                window.m_ownScrollView.m_nobody = Ui.paragraph("Nobody", RectTransform.Fill(90f, 60f, 90f, 60f), StringHelper.get("stud_none_fit"), 24f, Theme.InkSoft, Anchor.Center).Owner),
        ];
        // The ids 1 and 2 stand for the pages in order; the window opens with setTab(1), the studs
        // for hire.
        window.m_tab = Ui.tabs(new UITab(), "Tabs", RectTransform.TopBar(54f, 30f, 30f, 48f),
            Ui.tabItem(new UITabItem(), 1, StringHelper.get("stud_for_hire"), "icon_ribbon", pages[0]),
            Ui.tabItem(new UITabItem(), 2, StringHelper.get("stud_own"), "icon_stable", pages[1]));
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIStudWindow", 860f, 526f, StringHelper.get("stud_choose"), window.onClose,
            [window.m_tab, .. pages.Select(static page => page.Owner)])));
    }
}
