/*
 * Builds the growth shop's widgets and wires them to the window. Three tabs sit above three odds
 * panels that share one place, with the list of items below. Each tab id is an eGrowth, which
 * setTabEvent casts back to choose the panel that gets the foal and the items to list.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIGrowthShopWindow
{
    [Template("UI/Prefab/UIGrowthShopWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIGrowthShopWindow { m_scrollView = new UIGrowthShopScrollView { m_itemPrefabs = [UIGrowthShopScrollItem.build] } };
        ScrollRect shelf = Ui.shelf("Items", RectTransform.Fill(20f, 196f, 20f, 14f), 14f);
        shelf.Owner.Add(window.m_scrollView);
        // The last argument is null as no page belongs to a tab; setTabEvent does the switching
        // instead.
        window.m_tab = Ui.tabs(new UITab(), "Tabs", RectTransform.TopBar(50f, 34f, 34f, 48f),
            Ui.tabItem(new UIGrowthShopTabItem(), (int)eGrowth.Grade, StringHelper.get("growth_grade"), "icon_milk_1", null),
            Ui.tabItem(new UIGrowthShopTabItem(), (int)eGrowth.Track, StringHelper.get("growth_track"), "icon_ball_1", null),
            Ui.tabItem(new UIGrowthShopTabItem(), (int)eGrowth.Quality, StringHelper.get("growth_quality"), "icon_brush_1", null));
        window.m_tab.m_setTabEvent = window.setTabEvent;
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIGrowthShopWindow", 800f, 530f, StringHelper.get("room_raise"), window.onClose,
            window.m_tab,
            window.panel(new UIGrowthGradePanel(), eGrowth.Grade, 6),
            window.panel(new UIGrowthTrackPanel(), eGrowth.Track, 3),
            window.panel(new UIGrowthQualityPanel(), eGrowth.Quality, 5),
            shelf)));
    }

    /// <summary>
    /// Also registers the panel in m_growthPanels, without which setTabEvent would not reach it.
    /// The count sets how many places there are for odds: 3 gives Place1 to Place3.
    /// </summary>
    private SceneObject panel(UIGrowthPanel panel, eGrowth kind, int count)
    {
        panel.m_growthType = kind;
        SceneObject row = Ui.row("Odds", RectTransform.Fill(), 16f, Anchor.Center);
        for (int i = 0; i < count; i++)
        {
            SceneObject place = Ui.group($"Place{i + 1}", new RectTransform { SizeDelta = new(96f, 76f) });
            place.SetParent(row, keepWorld: false);
            panel.m_probabilitiesParents.Add(place);
        }

        Box ground = Ui.box(kind.ToString(), RectTransform.TopBar(84f, 34f, 34f, 106f), Theme.Hollow, row);
        ground.Owner.Add(panel);
        m_growthPanels.Add(panel);
        return ground.Owner;
    }
}
