/*
 * Shows the first entries of a leaderboard that it is handed and, on a bar of its own, the entry
 * of the local player. build creates both views, and initialize fills them from a
 * UIBestPlayersWindowData. The entries are neither fetched nor sorted here, so whoever opens the
 * window must supply them in the order of their places.
 */
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>Whose horses have won most, and the player's own place.</summary>
public class UIBestPlayersWindow : UIGameWindow
{
    private const int Shown = 20;

    private UILeagueScrollView m_players = null!;
    private UILeaderboardScrollItem m_me = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // With other data the list and the bar stay as build made them.
        if (data is not UIBestPlayersWindowData service)
            return;

        m_players.initialize(new UILeagueScrollView.Data { leaderboardResult = [.. service.players.Take(Shown)] });
        // Searches all entries and not just the twenty in the list, so a player in 57th place
        // still gets the bar. If the player is not among them, the bar is not filled.
        if (service.players.Find(static player => player.PlayFabId == LocalLeagueBackend.PlayerId) is { } me)
            m_me.initManual(new UILeaderboardScrollItem.Data(me));
    }

    [Template("UI/Prefab/UIBestPlayersWindow")]
    private static SceneObject build()
    {
        var window = new UIBestPlayersWindow
        {
            m_players = UILeagueScrollView.build("Players", RectTransform.Fill(24f, 56f, 18f, 122f)),
            m_me = UILeaderboardScrollItem.build("Me", RectTransform.BottomBar(UILeaderboardScrollItem.Height, 32f, 40f, 60f)),
        };
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIBestPlayersWindow", 620f, 600f, StringHelper.get("service_leaderboard"), window.onClose,
            window.m_players, window.m_me,
            Ui.label("Simulated", RectTransform.BottomBar(28f, 32f, 32f, 24f), StringHelper.get("label_rivals_simulated"), 18f, Theme.InkSoft, weight: FontWeight.Medium))));
    }
}

public class UIBestPlayersWindowData : UIGameWindowData
{
    public List<PlayerLeaderboardEntry> players = [];
}
