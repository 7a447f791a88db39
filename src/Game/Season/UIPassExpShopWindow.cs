/*
 * Shows three offers of season points side by side. initialize fills them and registers the
 * message DisableBuySeasonPassPoint, which comes in through recvMessage and locks the buttons of
 * all three.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>Points for the season to buy.</summary>
public class UIPassExpShopWindow : UIGameWindow
{
    private static readonly int[] s_offers = [3, 1, 2];

    private readonly List<UIPassExpShopItem> m_items = [];

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_items.ForEach(static item => item.initialize());
        m_messageUI.AddTransition(eMessageUI.DisableBuySeasonPassPoint, messageDisableBuySeasonPassPoint);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    private void messageDisableBuySeasonPassPoint(object? data) => m_items.ForEach(static item => item.setDisableBuy());

    [Template("UI/Prefab/UIPassExpShopWindow")]
    private static SceneObject build()
    {
        var window = new UIPassExpShopWindow();
        // Places 0, 1 and 2 give an x of -256, 0 and 256, so cards 240 wide leave 16 between them.
        // The ids keep the order of s_offers, which puts offer 1 in the middle.
        window.m_items.AddRange(s_offers.Select(static (id, place) => UIPassExpShopItem.build(id, (place - 1) * 256f)));
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIPassExpShopWindow", 830f, 470f, StringHelper.get("season_points"), window.onClose,
            window.m_items.Select(static item => (SceneObject)item))));
    }
}
