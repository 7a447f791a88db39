/*
 * Puts the grid of countries into a window and fills it when the window is initialized. build has
 * to run before that, since it makes the scroll view and gives it the builder for its tiles.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>All countries in one view.</summary>
public partial class UIRaceTournamentWindow : UIGameWindow
{
    private UIRaceTournamentScrollView m_scrollView = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        initScrollView();
    }

    public void initScrollView() => m_scrollView.initialize(null);

    [Template("UI/Prefab/UIRaceTournamentWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIRaceTournamentWindow();
        // The cells are 206 by 184, the size that buildTile gives a tile, so the two change
        // together.
        ScrollRect tiles = Ui.grid("Tournaments", RectTransform.Fill(22f, 54f, 16f, 22f), 206f, 184f, 12f);
        window.m_scrollView = tiles.Owner.Add(new UIRaceTournamentScrollView { m_itemPrefabs = [UIRaceTournamentSingleScrollItem.build] });
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIRaceTournamentWindow", 1180f, 600f, StringHelper.get("label_tournaments"), window.onClose, tiles)));
    }
}
