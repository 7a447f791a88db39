/*
 * Shows the races of one tournament under its name. build wires the title and the list into the
 * window's fields, and initialize later fills both from the tournament id in the window data.
 * Other data leaves title and list as they were built.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The races of a country in a list.</summary>
public partial class UIRaceTrackLengthWindow : UIGameWindow
{
    /// <summary>The name of the country.</summary>
    private Label m_tournament = null!;

    private UIRaceTrackLengthScrollView m_scrollView = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIRaceTrackLengthWindowData country)
            return;

        setTournament(country.tournamentId);
        initScrollView(country.tournamentId);
    }

    public void setTournament(int tournamentId)
    {
        // An unknown tournament keeps the present title.
        if (GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, tournamentId) is { } row)
            m_tournament.Text = StringHelper.get(row.nameId);
    }

    public void initScrollView(int tournamentId) => m_scrollView.initialize(new UIRaceTrackLengthScrollView.Data { tournamentId = tournamentId });

    [Template("UI/Prefab/UIRaceTrackLengthWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIRaceTrackLengthWindow();
        ScrollRect rows = Ui.list("Races", RectTransform.Fill(26f, 56f, 20f, 24f), 8f);
        // The list receives the build method itself, not a finished row, so rows can be made when
        // the races are known.
        window.m_scrollView = rows.Owner.Add(new UIRaceTrackLengthScrollView { m_itemPrefabs = [UIRaceTrackLengthScrollItem.build] });
        SceneObject tree = Ui.belowCurrencies(Ui.window("UIRaceTrackLengthWindow", 780f, 580f, " ", window.onClose, rows));
        // The title label is made by Ui.window, so it can be fetched only once the tree exists.
        window.m_tournament = Ui.titleOf(tree);
        return Ui.asWindow(window, tree);
    }
}
