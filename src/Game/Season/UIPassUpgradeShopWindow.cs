/*
 * Shows the two premium pass offers side by side and fills them in initialize; what a purchase
 * does is left to the items.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The ways to the premium rewards of a season.</summary>
public class UIPassUpgradeShopWindow : UIGameWindow
{
    private readonly List<UIPassUpgradeShopItem> m_items = [];

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_items.ForEach(static item => item.initialize());
    }

    [Template("UI/Prefab/UIPassUpgradeShopWindow")]
    private static SceneObject build()
    {
        // The ids are rows of PassInApp. At x -166 and 166, cards 312 wide leave 20 between them.
        var window = new UIPassUpgradeShopWindow { m_items = { UIPassUpgradeShopItem.build(1, -166f), UIPassUpgradeShopItem.build(2, 166f) } };
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIPassUpgradeShopWindow", 730f, 500f, StringHelper.get("common_pass_inapp_normal"), window.onClose,
            window.m_items.Select(static item => (SceneObject)item))));
    }
}
